#include "heroes/crafting/UIBlacksmithshopCreator.h"

DESCRIBE(UIBlacksmithshopCreator, Component) {
  PARTS(pageNavigator, ckGoRefine);
  HANDLERS(OnCloseClick, OnOpenBag);
}

UIBlacksmithshopCreator* UIBlacksmithshopCreator::sInstance() { NOT_BUILT(); }

void UIBlacksmithshopCreator::create() { NOT_BUILT(); }

void UIBlacksmithshopCreator::Open() { NOT_BUILT(); }

void UIBlacksmithshopCreator::Close() { NOT_BUILT(); }

void UIBlacksmithshopCreator::OnCloseClick() { NOT_BUILT(); }

void UIBlacksmithshopCreator::OnOpenBag() { NOT_BUILT(); }

void UIBlacksmithshopCreator::onWake() { NOT_BUILT(); }

void UIBlacksmithshopCreator::onEnable() { NOT_BUILT(); }
