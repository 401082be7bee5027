/*
 * Counts new shop articles and shows them as badges in a tree, where leaf 0 stands for treasures
 * and leaf 1 for shields and gifts. onStart fills the leaves and sums them into the root; a click
 * on a leaf with clearWhenClick calls back into Clear, which stores that this player has seen it.
 * Redrawing waits for onFrame, so several changes before it are drawn once.
 */
#include "shop/rewards/QELNovelManager.h"

#include "config/shop/ShopItemBaseConf.h"
#include "config/shop/ShopItemConfManager.h"
#include "engine/object/Node.h"
#include "engine/store/Settings.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "scripting/QelCsProxy.h"

DESCRIBE(NovelTreeUI, Component) {
  PARTS(clearWhenClick, number, txtNumber, leaves);
  HANDLERS(OnClick);
}

// A node with leaves ignores its own number here, so the root's has to be set from this sum after
// a change.
int NovelTreeUI::LeafNumber() const {
  if (leaves.empty()) return number;
  int sum = 0;
  for (const Ref<NovelTreeUI>& leaf : leaves) sum += leaf->LeafNumber();
  return sum;
}

void NovelTreeUI::RefreshUI() {
  const bool shown = number > 0 && !QuvLua::QelCsProxy::Instance()->InReview();
  txtNumber->node().parent()->active(shown);
  txtNumber->text(std::to_string(number));
  for (const Ref<NovelTreeUI>& leaf : leaves) leaf->RefreshUI();
}

void NovelTreeUI::OnClick() {
  if (!clearWhenClick) return;
  number = 0;
  evtNumberChanged();
}

DESCRIBE(QELNovelManager, Component) { PARTS(shopNovelUI); }

// The GUID comes first, so players on one device keep their badges apart.
static std::string KeyOf(const char* badge) { return player().GUID + badge; }

template <class Row>
static int CountNew(const std::vector<std::shared_ptr<Row>>& rows) {
  return int(std::ranges::count_if(rows, [](const auto& row) { return row->m_Novel > 0; }));
}

void QELNovelManager::onStart() {
  nvTreasure = Settings::integer(KeyOf("nvTreasure"));
  nvGift = Settings::integer(KeyOf("nvGift"));
  auto& badges = shopNovelUI->leaves;
  const auto& shop = *Conf::ShopItemConfManager::Instance();
  // A stored 1 means the badge was cleared before, so it is neither counted nor wired up.
  if (!badges.empty() && nvTreasure < 1) {
    badges[0]->number = CountNew(shop.cnf_treasures);
    badges[0]->evtNumberChanged = {this, &QELNovelManager::ClearTreasureNovel};
  }
  if (badges.size() > 1 && nvGift < 1) {
    // Gifts have to be enabled as well as new: 2 new shields and 3 new gifts, 1 of them enabled,
    // make 3.
    const auto offered = std::ranges::count_if(
        shop.cnf_gifts, [](const auto& row) { return row->enable >= 1 && row->m_Novel > 0; });
    badges[1]->number = CountNew(shop.cnf_shields) + int(offered);
    badges[1]->evtNumberChanged = {this, &QELNovelManager::ClearGiftNovel};
  }
  shopNovelUI->number = shopNovelUI->LeafNumber();
  bRefreshNow = true;
}

void QELNovelManager::onFrame() {
  if (std::exchange(bRefreshNow, false)) shopNovelUI->RefreshUI();
}

void QELNovelManager::ClearTreasureNovel() { Clear(0, "nvTreasure"); }

void QELNovelManager::ClearGiftNovel() { Clear(1, "nvGift"); }

// For this player on this device, for good.
void QELNovelManager::Clear(std::size_t badge, const char* key) {
  if (badge >= shopNovelUI->leaves.size()) return;
  shopNovelUI->leaves[badge]->number = 0;
  shopNovelUI->number = shopNovelUI->LeafNumber();
  bRefreshNow = true;
  Settings::set(KeyOf(key), 1);
}
