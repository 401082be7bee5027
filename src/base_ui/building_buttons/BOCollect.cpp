/*
 * Three buttons that bring in what a building has ready. BOCollect reads the amount in each frame
 * and leaves the collecting to the scene. The two daily buttons keep a hasGot flag that greys them
 * and turns a click into a hint. The award is claimed and marked as received at once, whereas the
 * iron is booked only when the server's answer reaches CallbackGetIron.
 */
#include "base_ui/building_buttons/BOCollect.h"

#include "base/buildings/Arch.h"
#include "base/buildings/Smithy.h"
#include "base/resources/ResourceCollector.h"
#include "base/resources/Vault.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "config/shop/VipConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "game/AtHand.h"
#include "game/player/KnownAmounts.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/player/ServerResData.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QELCamera.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/InstructionManager.h"
#include "net/session/SnsGameManager.h"
#include "shop/vip/VipAssets.h"
#include "shop/vip/VipData.h"
#include "ui/texts_and_pictures/UILabelEx.h"

using Conf::LangMappingKeys;

DESCRIBE(BOCollect, BuildingOperate) {
  PARTS(goldIcon, foodIcon);
  HANDLERS(OnClick);
}

void BOCollect::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  // At most one of the casts is expected to succeed; if neither does, RefreshUI leaves the icons
  // alone.
  mCollector = dynamic_cast<ResourceCollector*>(building);
  mVault = dynamic_cast<Vault*>(building);
  RefreshUI();
}

void BOCollect::OnClick() {
  if (mCollector && mCollector->curCapacity() == 0) return;
  if (mVault && mVault->curStorageCapacity() == 0) return;
  if (const auto scene = QELCamera::ActiveScene<BuildSceneManager>()) scene->Collect();
}

// The amount held can change while the button is on screen, so the icon is checked in each frame.
void BOCollect::onFrame() { RefreshUI(); }

void BOCollect::RefreshUI() {
  if (!mCollector && !mVault) return;
  // A vault always gets the gold icon; a collector gets it only when it yields gold, and the food
  // icon otherwise.
  const bool gold = !mCollector || mCollector->collectResource() == RESOURCE_Gold;
  const int held = mCollector ? mCollector->curCapacity() : mVault->curStorageCapacity();
  goldIcon->active(gold);
  foodIcon->active(!gold);
  Image* icon = (gold ? goldIcon : foodIcon)->firstBelow<Image>(true);
  if (icon) icon->grey = held == 0 ? 1 : 0;
}

DESCRIBE(BOGetDailyAward, BuildingOperate) {
  PARTS(bgSprite);
  HANDLERS(OnClick);
}

void BOGetDailyAward::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  // Starts out as received, so nothing can be claimed until the check below has answered through
  // the delegate.
  ReflushUI(true);
  reflushUIDelegate = {this, &BOGetDailyAward::ReflushUI};
  SnsGameManager::instance()->CheckWorldBattleReward(reflushUIDelegate);
}

void BOGetDailyAward::OnClick() {
  if (hasGot) return showTip(LangMappingKeys::DAILY_Received());
  SnsGameManager::instance()->GetArchDailyAward();
  // Marked before any answer, so a second click gets the hint instead of another request.
  ReflushUI(true);
  if (auto* arch = dynamic_cast<Arch*>(mBuilding.get())) arch->Collect(arch->dailyReward());
}

void BOGetDailyAward::ReflushUI(bool got) {
  hasGot = got;
  bgSprite->grey = got ? 1 : 0;
}

DESCRIBE(BOGetDailyIron, BuildingOperate) {
  PARTS(lbl, bgSprite);
  HANDLERS(OnClick);
}

void BOGetDailyIron::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  RefreshUI();
  callbackGetIronDelegate = {this, &BOGetDailyIron::CallbackGetIron};
}

void BOGetDailyIron::RefreshUI() {
  const auto& vip = player().vip;
  // Without VIP data the iron counts as received, just as when the privilege's number is below 1.
  hasGot = !vip || vip->GetNumber(VipAssets_PrivilegeType::GetIron) < 1;
  bgSprite->grey = hasGot ? 1 : 0;
  lbl->localizationId(hasGot ? "DAILY_Received" : "PM_RECEIVE");
}

void BOGetDailyIron::OnClick() {
  if (hasGot) return showTip(LangMappingKeys::DAILY_Received());
  // The local variable hides the function of the same name, hence the leading colons.
  const PlayerData& player = ::player();
  auto* levels = Conf::VipConfManager::Instance();
  const int iron = levels->GetIronNum(VipData::PlayerLevel());
  // The award must fit as a whole: with 900 of 1000 in store, 100 is accepted and 200 is refused
  // before anything is sent.
  if (player.GetIron() + iron > player.GetIronMax())
    return showTip(LangMappingKeys::SCM_BUILDMOREIRON());
  SnsGameManager::instance()->GetDailyIronAward(callbackGetIronDelegate);
}

void BOGetDailyIron::CallbackGetIron(int iron) {
  auto* smithy = dynamic_cast<Smithy*>(mBuilding.get());
  const auto scene = QELCamera::ActiveScene<BuildSceneManager>();
  // The server reports the new total, so the gain is the difference: 120 reported with 100 in hand
  // gives 20. It must be taken before the amounts are updated below.
  const int gained = iron - player().GetIron();  // 0 when it was refused
  if (smithy && scene && gained > 0) {
    ZVTools::ZVGdb::L(fmt::format("Get daily iron {}", gained));
    Purse::earn({RESOURCE_Iron, gained},
                {.action = StatisticsLog::USE_RESOURCE_WHERE_LIST::GetDailyIron,
                 .building = smithy->objectID,
                 .uid = smithy->uID,
                 .buildingLevel = smithy->level()});
    KnownAmounts::told(player(), {.iron = iron});
    smithy->Collect(gained);
  }
  // Runs after a refusal too, so the button shows the state that the VIP data has now.
  RefreshUI();
}
