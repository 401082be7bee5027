#include "shop/rewards/QELNovelManager.h"

DESCRIBE(NovelTreeUI, Component) {
  PARTS(clearWhenClick, number, txtNumber, leaves);
  HANDLERS(OnClick);
}

int NovelTreeUI::LeafNumber() const { NOT_BUILT(); }

void NovelTreeUI::RefreshUI() { NOT_BUILT(); }

void NovelTreeUI::OnClick() { NOT_BUILT(); }

DESCRIBE(QELNovelManager, Component) { PARTS(shopNovelUI); }

void QELNovelManager::onStart() { NOT_BUILT(); }

void QELNovelManager::onFrame() { NOT_BUILT(); }

void QELNovelManager::ClearTreasureNovel() { NOT_BUILT(); }

void QELNovelManager::ClearGiftNovel() { NOT_BUILT(); }
