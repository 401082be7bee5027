/*
 * Runs the panel of one challenge, which is read from the session at each use and so must be set
 * there before the panel opens. Fighting leads on to the screen where pets are picked. Sweeping
 * either spends a raid the player has or buys one, and both ways meet in
 * SetAndShowRainDungeonDatas, which books the reply and shows what was won. The counters are read
 * from PetManager at each redraw, so replies have to be stored there first.
 */
#include "pet_modes/dungeon_and_raid/UIPetDungeonDesc.h"

#include "config/pets/PetDungeonConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/cards/PetLists.h"
#include "pet_modes/cards/UIPetPopupDesc.h"
#include "pet_modes/cards/UIPetSoulRef.h"
#include "pet_modes/dungeon_and_raid/UIPetMap.h"
#include "pet_modes/line_up/UIPetPickup.h"
#include "pets/collection/PetDungeonData.h"
#include "pets/collection/PetManager.h"
#include "pets/requests/PetChallengeData.h"
#include "ui/dialogs/CustomDialogUI.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"
#include "ui/windows/UICustomQueueManager.h"
#include "ui/windows/ZVUIControl.h"

namespace QelPet {

using Conf::LangMappingKeys;

DESCRIBE(UIPetDungeonDesc, Component) {
  PARTS(sprStageName, sprNumName, txtScName, pfbCard, pfbSoul, cTabDesc, cTabGift, challengHelper,
        txtLeftTime, txtBuyChallengeCost, saodangHelper, txtRainNum, txtBuyRainCost);
  HANDLERS(OnCloseClick, OnChallegeClick, OnSweepClick, OnSweepCloseClick, OnInfoClick,
           OnInfoCloseClick, OnCultivateClick);
}

static const Conf::PetDungeonConf& challenge() {
  return *SnsGameManager::instance()->nPetDungeonCfg;
}

// Empty before the backend has told it, or when it refuses to.
static const PetDungeonData& progress() {
  // Static, because a reference to it is returned.
  static const PetDungeonData none;
  const auto& told = PetManager::Instance()->DungeonData();
  return told ? *told : none;
}

static bool isWon() {
  return PetManager::Instance()->CheckChallengeClear(challenge().challenge_id);
}

static void writeTimes(const Ref<Label>& label, int number) {
  if (label) label->text(fmt::format("x{}", number));
}

// Closing the panel passes true for showMap; going on to another screen passes false.
static void leave(UIPetDungeonDesc& panel, bool showMap) {
  QuvUI::UICustomQueueManager::Instance()->Remove(&panel.node(), true, showMap);
}

Ref<UIPetDungeonDesc> UIPetDungeonDesc::Open() {
  const auto panel = openScreen<UIPetDungeonDesc>("pets/atlasuis", UIResName);
  if (!panel) return nullptr;
  panel->InitObtainItems();
  panel->RefreshUI();
  QuvUI::UICustomQueueManager::Instance()->Add(&panel->node());
  return panel;
}

// Also shows the stage's name and the challenge's number as two pictures, centred together as one
// line. If either sprite is missing, the panel still opens, without them.
Ref<UIPetDungeonDesc> UIPetDungeonDesc::Open(const std::string& stageName,
                                             const std::string& numName) {
  const auto panel = Open();
  if (!panel || !panel->sprStageName || !panel->sprNumName) return panel;
  Image &stage = *panel->sprStageName, &number = *panel->sprNumName;
  stage.picture(stageName);
  stage.naturalSize();
  number.picture(numName);
  number.naturalSize();
  // Positions are reckoned from left edges. With a name 100 wide and a number 60 wide, half is 80:
  // the name starts at -80 and the number at 20, so the pair reaches from -80 to 80.
  const float left = stage.size().x, half = (left + number.size().x) / 2;
  const Vec3 place = stage.node().localPosition();
  stage.node().localPosition({-half, place.y, place.z});
  number.node().localPosition({left - half, place.y, place.z});
  return panel;
}

void UIPetDungeonDesc::RefreshUI() {
  QuvUIUtility::SetLabel(&node(), "Title", LangMappingKeys::GetStringEx(challenge().name));
  txtScName->text(LangMappingKeys::GetString(challenge().sc_name));
  const bool sweeps = challenge().enable_challenge >= 1;
  saodangHelper->node().active(sweeps);
  if (sweeps) {
    // State 0 is a challenge not yet won, 1 is won with raids in hand, 2 is won with none left.
    // The first test outranks the others, so raids in hand don't matter before the victory.
    saodangHelper->SetState(!isWon() ? 0 : PetManager::Instance()->SingleRainNum() < 1 ? 2 : 1);
    writeTimes(txtRainNum, PetManager::Instance()->SingleRainNum());
    writeTimes(txtBuyRainCost, progress().buy_raid_cost);
  }
  RefreshChallengeGroup();
}

// State 1 stands for no energy left, 0 for some. Kept apart from RefreshUI because buying energy
// changes nothing else on the panel.
void UIPetDungeonDesc::RefreshChallengeGroup() {
  challengHelper->SetState(progress().energy_num < 1 ? 1 : 0);
  writeTimes(txtLeftTime, progress().energy_num);
  writeTimes(txtBuyChallengeCost, progress().buy_energy_cost);
}

void UIPetDungeonDesc::InitObtainItems() {
  ShowObtainItems(mMapItemCards, challenge().ObtainItems(), pfbCard.get());
  auto* const helper = pfbCard->node().parent()->get<QuvUI::UIGridHelper>();
  if (helper) helper->repositionNow = true;
}

// Fills a row of icons that the caller keeps, so that they are used again. With 3 icons and 5
// items, three are refilled and two cloned; with 2 items later, the first two are shown and the
// other three stay hidden.
void UIPetDungeonDesc::ShowObtainItems(std::vector<Ref<UIPetSoulRef>>& icons,
                                       const std::vector<std::shared_ptr<Inv::Item>>& items,
                                       UIPetSoulRef* pfb) {
  for (const auto& icon : icons) icon->node().active(false);
  if (!pfb) return;
  // The template only serves for cloning and must not show up among the items.
  pfb->node().active(false);
  for (std::size_t i = 0; i < items.size(); ++i) {
    if (i == icons.size()) {
      // The clone is made with its item, so it skips the refill below.
      icons.push_back(pfb->ClonePetSoulRef(items[i]));
      continue;
    }
    icons[i]->itRef = items[i];
    icons[i]->refresh();
    icons[i]->node().active(true);
  }
  // Laid out last, once it is settled which icons are shown.
  if (Grid* const grid = pfb->node().parent()->get<Grid>()) grid->layout();
}

// A full bag stops the player before energy is looked at, so nobody is asked to buy energy for a
// fight that can't start.
void UIPetDungeonDesc::OnChallegeClick() {
  if (ItemDataManager::Instance()->IsFull()) {
    return tip(LangMappingKeys::ITEM_BagFullHint());
  }
  if (progress().energy_num < 1) return AskForEnergy();
  UIPetPickup::Open();
  leave(*this, false);
}

void UIPetDungeonDesc::AskForEnergy() {
  const std::string question = LangMappingKeys::EWAR_DC_BUY_ATTACK_CHANCE();
  const auto answer = [this](int button) {
    // Buttons count from 0 in the order of the labels, so 0 is yes.
    if (button == 0) BuyEnergy();
  };
  CustomDialogUI::sInstance()->Choose({this, answer}, LangMappingKeys::Pvp_OutOfChallenge(),
                                      text::format(question, {progress().buy_energy_cost}),
                                      {LangMappingKeys::DC_YES(), LangMappingKeys::DC_NO()});
}

void UIPetDungeonDesc::BuyEnergy() {
  PetManager::Instance()->SendBuyEnergyDungeonEvent(
      {this, &UIPetDungeonDesc::OnSendBuyEnergyDungeonReceived});
}

void UIPetDungeonDesc::OnSendBuyEnergyDungeonReceived(const std::shared_ptr<ZVSnsEvent>& answered) {
  // An answer of another type is not read at all; the counters are redrawn in each case, also
  // after a refusal.
  if (auto* const bought = dynamic_cast<PetBuyEnergyEvent*>(answered.get())) {
    const auto reply = bought->Data();
    if (reply->code != 0) tellRefusal(reply->message, reply->code);
  }
  RefreshChallengeGroup();
}

// The checks run from bag to energy to victory, and the first that fails decides what the player
// hears. A challenge without sweeps ignores the click.
void UIPetDungeonDesc::OnSweepClick() {
  if (ItemDataManager::Instance()->IsFull()) {
    return tip(LangMappingKeys::ITEM_BagFullHint());
  }
  if (challenge().enable_challenge < 1) return;
  if (progress().energy_num < 1) return AskForEnergy();
  if (!isWon()) return tip(LangMappingKeys::notication_pet_cant_sweep());
  SendRaidDungeonEvent();
  // Hides what the last sweep brought, so that old items don't stand there when the gift tab opens
  // again.
  for (const auto& icon : mUiSouls) icon->node().active(false);
}

// A raid in hand is spent without a question. Otherwise one is bought, after a question unless the
// player has ticked the box that turns it off.
void UIPetDungeonDesc::SendRaidDungeonEvent() {
  if (PetManager::Instance()->SingleRainNum() > 0) {
    const auto request = std::make_shared<PetRaidDungeonEvent>();
    request->SetData(challenge().challenge_id);
    askBackend(this, request,
               [this](const auto& answered) { SetAndShowRainDungeonDatas(*answered->Data()); });
    return;
  }
  if (noBuyRaidTips) return BuySweep();
  const std::string question = LangMappingKeys::notication_pet_buy_sweep_chance();
  CustomDialogUI* const dialog = CustomDialogUI::sInstance();
  const auto answer = [this](int button) {
    if (button == 0) BuySweep();
  };
  dialog->Choose({this, answer}, LangMappingKeys::Pet_Sweep_Notice_Title(),
                 text::format(question, {progress().buy_raid_cost}),
                 {LangMappingKeys::DC_YES(), LangMappingKeys::DC_NO()});
  // The box takes effect when it is ticked, whatever button is pressed afterwards. The choice is a
  // member of the panel and isn't stored in the settings.
  dialog->SetCheckBox({this, [this](bool on) { noBuyRaidTips = on; }}, noBuyRaidTips,
                      LangMappingKeys::BS_NoTip());
}

void UIPetDungeonDesc::BuySweep() {
  PetManager::Instance()->SendBuyRaidDungeonEvent(
      challenge().challenge_id, {this, &UIPetDungeonDesc::OnSendRaidDungeonReceived});
}

void UIPetDungeonDesc::OnSendRaidDungeonReceived(const std::shared_ptr<ZVSnsEvent>& answered) {
  // The cast is unchecked: this callback may only be handed to SendBuyRaidDungeonEvent, whose
  // answer is of this type.
  const auto reply = std::static_pointer_cast<PetBuyRaidDungeonEvent>(answered)->Data();
  if (reply->code != 0) return tellRefusal(reply->message, reply->code);
  SetAndShowRainDungeonDatas(*reply);
}

// Both the free and the bought sweep end here. The items and the new dungeon data go to PetManager
// before RefreshUI, which reads the counters back from there.
void UIPetDungeonDesc::SetAndShowRainDungeonDatas(const PetChallengeData& reply) {
  PetManager::Instance()->AddChallengeItemsToBag(reply);
  if (reply.challenge_data) PetManager::Instance()->SetPetDungeonDatas(*reply.challenge_data);
  // Each part of the reply may be missing; without items the icons stay hidden and the gift tab
  // opens empty.
  if (reply.items) ShowObtainItems(mUiSouls, reply.items->ui_items, pfbSoul.get());
  QuvUI::ZVUIControl::OpenTab(&node(), cTabGift);
  RefreshUI();
}

void UIPetDungeonDesc::OnSweepCloseClick() { QuvUI::ZVUIControl::CloseTab(&node(), cTabGift); }

void UIPetDungeonDesc::OnCloseClick() { leave(*this, true); }

void UIPetDungeonDesc::OnInfoClick() {
  UIPetPopupDesc::Open(&node(), {this, &UIPetDungeonDesc::OnInfoCloseClick});
}

// The popup wants a delegate for its closing, but OnInfoClick hides nothing that would have to
// come back.
void UIPetDungeonDesc::OnInfoCloseClick() {}

void UIPetDungeonDesc::OnCultivateClick() {
  UIPetMap::OnCultivateOpen();  // the map behind this panel would come back with the next screen
  leave(*this, false);
}

}  // namespace QelPet
