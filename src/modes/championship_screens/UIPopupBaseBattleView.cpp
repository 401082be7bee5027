/*
 * Keeps the single open pop-up about a pairing and fills its two player rows. Open creates the
 * pop-up or reuses the one in the shared slot; a derived class then hands over its data through
 * BaseInit and calls RefreshView to draw it. The rows skip widgets that a layout lacks, and their
 * replay buttons call back to whoever supplied the delegate.
 */
#include "modes/championship_screens/UIPopupBaseBattleView.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "modes/championship/ChampionshipManager.h"
#include "modes/championship/PlayerPosition.h"
#include "net/session/SnsGameManager.h"
#include "pets/collection/PlayerInfo.h"
#include "social/profile/PlayerAvatar.h"
#include "ui/windows/QuvUIUtility.h"

namespace Championship {

DESCRIBE(UIPopupBaseBattleView, Component) {
  PARTS(winner, loser);
  HANDLERS(OnCloseClick);
}

void UIPopupBaseBattleView::RefreshView() {
  winner.Show(mWinnerData, mReplaydlg);
  loser.Show(mLoserData, mReplaydlg);
}

// The listener is told first, while the pop-up's node still exists.
void UIPopupBaseBattleView::OnCloseClick() {
  mCloseDlg();
  node().destroy();
}

// Only stores the data and draws nothing. It has to run before RefreshView, which copies the
// replay delegate into the buttons.
void UIPopupBaseBattleView::BaseInit(const PositionPtr& winnerData, const PositionPtr& loserData,
                                     const ReplayDlg& dlg) {
  mWinnerData = winnerData;
  mLoserData = loserData;
  mReplaydlg = dlg;
}

UIPopupBaseBattleView* UIPopupBaseBattleView::Open(const Type& type, Node* uiRoot,
                                                   const std::string& resName) {
  // The class, root and resource count only when the slot is empty. Otherwise the pop-up that is
  // already there is shown again, whatever its class, and the typed Open turns a mismatch into
  // null.
  if (!*live<UIPopupBaseBattleView>) {
    const Ref<Node> made =
        QuvUIUtility::NewUI(nullptr, uiRoot, ChampionshipManager::AB_Res, resName);
    if (!made) return nullptr;
    *live<UIPopupBaseBattleView> = dynamic_cast<UIPopupBaseBattleView*>(made->get(type));
  }
  (*live<UIPopupBaseBattleView>)->node().active(true);
  return live<UIPopupBaseBattleView>->get();
}

UIPopupBaseBattleView* UIPopupBaseBattleView::Current() {
  return live<UIPopupBaseBattleView>->get();
}

DESCRIBE(UIPopupBaseBattleView::UIBattlePlayer) {
  FIELDS(txtName, txtStar, txtScore, txtPercent, txtUseTime, txtBattleTime, sprAdvantage, btnReplay,
         avatar);
}

static void show(const Ref<Label>& label, const std::string& text) {
  if (label) label->text(text);
}

static void showPlayer(const PlayerPosition& position, const Ref<PlayerAvatar>& avatar,
                       const Ref<Label>& name) {
  const auto info = position.Info();
  // Without player information the avatar and the name stay as they were.
  if (!info) return;
  if (avatar) {
    avatar->ChangeAvatar(info->avatar);
    avatar->ChangeAvatarFrame(info->avatar_frame);
  }
  // Nicknames are typed by players, so markup is turned off before the text is set; otherwise
  // characters in a name could act as formatting.
  if (name) name->markup = false;
  show(name, info->nickname);
}

// Turns the seconds left into seconds used. With a BattleTime of 180, 60 left gives 120, and 200
// left is held at 0; a negative value gives an empty text.
static std::string timeUsed(int secondsLeft) {
  if (secondsLeft < 0) return "";
  const int whole = num::toInt(SnsGameManager::instance()->BattleTime);
  return std::to_string(std::max(whole - secondsLeft, 0)) + Conf::LangMappingKeys::HM_SECOND();
}

void UIPopupBaseBattleView::UIBattlePlayer::Show(const PositionPtr& dt, const ReplayDlg& dlg) {
  if (!dt) return;
  // A negative star count or destruction rate leaves its label blank, while 0 is shown as a
  // number.
  show(txtStar, dt->star < 0 ? "" : std::to_string(dt->star));
  show(txtScore, std::to_string(dt->score));
  show(txtPercent, dt->destroy_rate < 0 ? "" : std::to_string(dt->destroy_rate) + "%");
  show(txtUseTime, timeUsed(dt->battle_time));
  show(txtBattleTime, dt->battle_time < 1 ? "" : Clock::localDate(dt->completed_at, "HH:mm:ss"));
  if (sprAdvantage) sprAdvantage->active(dt->HasAdvantage());
  showPlayer(*dt, avatar, txtName);
  if (!btnReplay) return;
  const ChampionshipManager* const season = ChampionshipManager::Current();
  const bool can = dt->CanReplay();
  QuvUIUtility::SetSpriteGray(btnReplay.get(), can ? 0 : 1, false);
  // A pet battle without a replay hides the button; other battles keep it visible in grey.
  btnReplay->active(can || !season || !season->IsPetBattle());
  // Assigning replaces the former handler, so repeated refreshes do not stack clicks. A grey
  // button may still be clicked, hence the second CanReplay check. The captured pointer keeps the
  // position alive.
  ClickListener::of(*btnReplay).click = {btnReplay, [dt, dlg](Node*) {
                                           if (dt->CanReplay()) dlg(dt);
                                         }};
}

DESCRIBE(UIPopupBaseBattleView::UIBaseAvatarRef) { FIELDS(avatar, txtName, lblResult); }

void UIPopupBaseBattleView::UIBaseAvatarRef::Show(const PositionPtr& dt, bool showResult) {
  if (dt) showPlayer(*dt, avatar, txtName);
  if (lblResult) lblResult->active(showResult);
}

}  // namespace Championship
