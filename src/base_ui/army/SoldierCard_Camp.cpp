/*
 * Draws one card from an id, level, sprite name and count, and takes single units out of the
 * castle's reinforcements or the camps. Init passes through UpdateData to UpdateCount, which sets
 * the label and the grey and tells the change receiver. Init also drops the delete callback and
 * hides the delete button, so InitSpaceBar and InitDeleteArmy have to come after it. A removal
 * waits for the player's answer before it changes anything.
 */
#include "base_ui/army/SoldierCard_Camp.h"

#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base_ui/building_info/BuildingInfoAttriBar.h"
#include "base_ui/training/SoldierCard_Train.h"
#include "battle/units/Hero.h"
#include "battle_session/scenes/ReinforceArmy.h"
#include "engine/camera/Layers.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/player/StatisticsLog.h"
#include "heroes/data/FollowHeroDecorator.h"
#include "heroes/data/PlayerDataExtra.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(SoldierCard_Camp::ISoldierCardSelect) {}

DESCRIBE(SoldierCard_Camp::ISoldierCardChange) {}

DESCRIBE(SoldierCard_Camp, Component) {
  PARTS(m_Count, m_Icon, m_Background, m_MagicBG);
  PART(mBtnDel, "btnDel");
  PARTS(pfbStar, mClipBox, armyGrayScale, txtLv, txtCd, goFollowIcon);
  HANDLERS(OnClick, OnRemovedArmyClick, OnRemovedCampArmy);
}

void SoldierCard_Camp::Init(ISoldierCardSelect* receiver, int id, int count, int level,
                            const std::string& name) {
  mMessageReceiver = receiver;
  // Must be set before UpdateData, which picks the background and the pet badge by it.
  mId = id;
  mLevel = level;
  mDelDlg = nullptr;
  UpdateData(count, level, name);
  if (mBtnDel) mBtnDel->active(false);
  SetFollowIcon();
}

void SoldierCard_Camp::UpdateData(int count, int level, const std::string& name) {
  UpdateCount(count);
  QuvUIUtility::AutoSetAtlasBySprite(m_Icon, name);
  m_Icon->picture(name);
  // With a frame the icon is scaled to the frame's size, otherwise it keeps the size of its
  // picture.
  if (mClipBox) {
    QELUtility::SetSpritePerfectScale(m_Icon, mClipBox->size());
  } else {
    m_Icon->naturalSize();
  }
  const bool spell = isSpell(mId);
  if (m_MagicBG) m_MagicBG->node().active(spell);
  m_Background->node().active(!spell);
  // The stars come before SetCustomLevel, which hides them again for a pet.
  SoldierCard_Train::SetSoldierStars(pfbStar, mLvStars, level);
  SetCustomLevel(level);
}

// A count of 3 shows "X3" in full colour; 0 hides the label and greys the card. The receiver is
// called last, so it finds the card already up to date, and it is called even if the count is the
// same as before.
void SoldierCard_Camp::UpdateCount(int count) {
  mCnt = count;
  m_Count->node().active(count >= 1);
  m_Count->text(fmt::format("X{}", count));
  SetCardGray(count >= 1 ? 0 : 1);
  if (mChangeReceiver) mChangeReceiver->OnSoldierCardChanged(this, count);
}

// The card's own factor weakens the grey of background and icon but not of the stars: with
// armyGrayScale 0.5 and grey 1, the icon gets 0.5 and the stars 1.
void SoldierCard_Camp::SetCardGray(float grey) {
  m_Background->grey = m_Icon->grey = armyGrayScale * grey;
  SoldierCard_Train::SetStarsGrayScale(mLvStars, grey);
}

// The factor stays at 1 afterwards, so later greying is at full strength too. The count really
// becomes 0, and the change receiver hears of it.
void SoldierCard_Camp::ForceSetGray() {
  armyGrayScale = 1;
  UpdateCount(0);
}

bool SoldierCard_Camp::IsPet() const { return isPet(mId); }

// Pets have a number in place of stars.
void SoldierCard_Camp::SetCustomLevel(int level) {
  // A card without this label keeps its stars, even for a pet.
  if (!txtLv) return;
  // The badge is the label's parent, so the label must not be a root node.
  Node& badge = *txtLv->node().parent();
  // A pet of level 0 shows neither badge nor stars.
  badge.active(IsPet() && level >= 1);
  if (!IsPet()) return;
  for (const Ref<Node>& star : mLvStars) star->active(false);
  txtLv->text(fmt::format("Lv{}", level));
}

void SoldierCard_Camp::SetLayer(const std::string& layerName) {
  SetLayer(Layers::number(layerName));
}

void SoldierCard_Camp::SetLayer(int layer) { node().setLayer(layer); }

void SoldierCard_Camp::SetCardChangedEvent(ISoldierCardChange* receiver) {
  mChangeReceiver = receiver;
}

void SoldierCard_Camp::OnClick() {
  if (mMessageReceiver) mMessageReceiver->OnSoldierCardSelected(this, node().position());
}

void SoldierCard_Camp::SetFollowIcon() {
  if (!goFollowIcon) return;
  const auto extra = player().FollowDataAdapter()->PlayerExtra();
  // Without this data the icon keeps whatever state it had.
  if (!extra) return;
  goFollowIcon->active(extra->GetFollowData(QuvData::EmFollowKey::Master, mId) != nullptr);
}

// The bar is only remembered here; ShowCastleSpace fills it after a removal. A num of 0 hides the
// delete button.
void SoldierCard_Camp::InitSpaceBar(BuildingInfoAttriBar* bar, int num) {
  mSpaceBar = bar;
  if (mBtnDel) mBtnDel->active(num > 0);
}

void SoldierCard_Camp::InitGrid(Grid* grid) { mCardGd = grid; }

// An empty callback leaves the button as it is, and RemoveArmy then changes the castle's list
// itself.
void SoldierCard_Camp::InitDeleteArmy(const DeleteDlg& callback) {
  mDelDlg = callback;
  if (callback && mBtnDel) mBtnDel->active(true);
}

void SoldierCard_Camp::OnRemovedArmyClick() {
  askPlayer({this, &SoldierCard_Camp::RemoveArmy}, LangMappingKeys::WM_Removed_ReinforceArmy(),
            LangMappingKeys::SBM_WARNING());
}

void SoldierCard_Camp::OnRemovedCampArmy() {
  askPlayer({this, &SoldierCard_Camp::RemoveCampArmy}, LangMappingKeys::New_Barrack_Cancel(),
            LangMappingKeys::SBM_WARNING());
}

// The card is hidden, not destroyed; the grid then closes the gap.
void SoldierCard_Camp::Leave() {
  node().active(false);
  if (mCardGd) mCardGd->layout();
}

// Sends one reinforcement of the castle away. One that has left it meanwhile only takes its card
// along.
void SoldierCard_Camp::RemoveArmy(bool ret) {
  if (!ret) return;
  // The callback takes over completely: the list, the count, the space bar and mRemovedDlg are
  // left alone.
  if (mDelDlg) {
    mDelDlg(mId, mLevel);
    return;
  }
  PlayerCastleArmy& castle = *player().reinforcements;
  // Both id and level have to match, as one troop can have a row for each level.
  const auto row = std::ranges::find_if(castle.militaryList, [&](const auto& army) {
    return army->avatar_id == mId && army->level == mLevel;
  });
  // Takes one unit off and keeps what is left: 3 gives 2 and the card stays, 1 gives 0 and the
  // card leaves. A row that is gone counts as 0.
  const int left = row == castle.militaryList.end() ? 0 : --(*row)->num;
  if (row != castle.militaryList.end()) {
    // The iterator is invalid after the erase, which is why left was read before.
    if (left < 1) castle.militaryList.erase(row);
    castle.IsDirty = true;
    SnsGameManager::instance()->NeedSaveMapData();
  }
  // Written straight to the label, so the change receiver is not called on this path.
  m_Count->text(fmt::format("X{}", left));
  if (left < 1) Leave();
  ShowCastleSpace();
  if (mRemovedDlg) mRemovedDlg();
}

void SoldierCard_Camp::ShowCastleSpace() {
  const Ref<EmpireCastle> building = ownCity()->empireCastle();
  if (!building) return;
  // The refill comes before the bar reads the occupied space, and it happens even when there is no
  // bar.
  building->RefillCastleArmy();
  if (!mSpaceBar) return;
  mSpaceBar->Show(LangMappingKeys::IBI_TOTALTROOPSPACE(), building->curHoursed(),
                  building->housingSpace());
}

void SoldierCard_Camp::RemoveCampArmy(bool ret) {
  if (!ret) return;
  // The camps are asked by id alone; the level is only used for the log entry below.
  ownCity()->DestroyArmy(mId);
  UpdateCount(mCnt - 1);
  // The amount is 0 food: the entry records which unit went, not a payment.
  Purse::log({RESOURCE_Food, 0},
             {.action = StatisticsLog::USE_RESOURCE_WHERE_LIST::DeleteTraindArmy,
              .unit = mId,
              .unitLevel = mLevel});
  if (mCnt < 1) Leave();
  if (mRemovedDlg) mRemovedDlg();
}

void SoldierCard_Camp::SetMagicHero(Hero* hero) { mMagHero = hero; }

void SoldierCard_Camp::RefreshMagicCard() {
  if (!mMagHero) return;
  // A hero for whom CanBeAttack is false counts as having no casts, whatever MagicTimes says.
  const int count = mMagHero->CanBeAttack() ? mMagHero->MagicTimes() : 0;
  // Has to precede SetCooldown: with casts left it takes the grey off, and a running cooldown then
  // puts it back.
  UpdateCount(count);
  if (count < 1) {
    ClearCooldown();
  } else {
    SetCooldown(mMagHero->MagicCd());
  }
}

void SoldierCard_Camp::SetCooldown(int endTime) {
  if (!txtCd) return;
  txtCd->node().active(true);
  // ClearCooldown gets the countdown through the same call on the same label.
  auto* const countdown = QuvUI::AutoRefreshCoolDown::AddCoolDown(txtCd);
  countdown->SetEndTime(endTime);
  countdown->SetCompleteDlg({this, &SoldierCard_Camp::OnCooldownComplete});
  // Only an end still ahead greys the card; with endTime equal to the server's time it keeps its
  // colour.
  if (serverNow() < endTime) SetCardGray(1);
}

void SoldierCard_Camp::ClearCooldown() {
  if (!txtCd) return;
  QuvUI::AutoRefreshCoolDown::AddCoolDown(txtCd)->ClearCd();
  txtCd->text("");
  txtCd->node().active(false);
}

// Needs no check of txtCd, since SetCooldown registers it only when the label exists. UpdateCount
// takes off the grey of the cooldown if casts are left.
void SoldierCard_Camp::OnCooldownComplete() {
  txtCd->node().active(false);
  if (mMagHero) UpdateCount(mMagHero->MagicTimes());
}
