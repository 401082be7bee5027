/*
 * Presents one leaderboard row either as a challenge button or as a count of challenges, and turns
 * a press of that button into a paid challenge. Init has to run before a click is handled, since
 * it stores the row's data and the window to close. A click passes the guild and army checks, then
 * the limit check and a yes/no dialog, and Challenge compares the gems before it hands the
 * opponent to ChallengeManager. The answer returns through OnChallengeConfirm, which closes the
 * window on success.
 */
#include "modes/player_challenges/UIOperation.h"

#include "alliance/guild/GuildInfoData.h"
#include "alliance/guild/GuildRankData.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "base/scene/BuildSceneManager.h"
#include "config/modes/ChallengeConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/player_challenges/ChallengeEvent.h"
#include "modes/player_challenges/ChallengeManager.h"
#include "shop/vip/VipData.h"
#include "ui/dialogs/CustomDialogUI.h"

namespace Pvp {

using Conf::LangMappingKeys;

DESCRIBE(UIOperation, Component) {
  PARTS(btnChallenge, txtLeftTime);
  STATICS(HasPvp);
  HANDLERS(OnButtonClick, OnPurchaseConfirm, OnChallengeConfirm);
}

// The price depends on challenge_times, so it is looked up anew for the dialog and again for the
// gem check. It dereferences vip, which must be set.
static int nextPrice() {
  const auto& vip = player().vip;
  return Conf::ChallengeConfManager::Instance()->GetGem(vip->challenge_times);
}

void UIOperation::Init(EmpireAndRankUI* receiver, const std::shared_ptr<PlayerRankData>& data) {
  mData = data;
  mMessageReceiver = receiver;
  const int lastRank = Conf::ChallengeConfManager::Instance()->MaxRank();
  const PlayerManager& manager = *PlayerManager::instance();
  // Both ranks must lie within MaxRank: with a limit of 100, a player ranked 101 gets no button
  // even beside rank 5. A row without vip stays hidden too, so SetLeftNumber is not reached from
  // here with a null vip.
  const bool offered =
      *HasPvp && data->Rank <= lastRank && manager.curPlayerRank <= lastRank && manager.Player->vip;
  node().active(offered);
  if (!offered) return;
  const bool own = data->UID == manager.Player->GUID;
  // The parents are switched, so what surrounds each widget goes with it; exactly one of the two
  // is shown.
  btnChallenge->node().parent()->active(!own);
  txtLeftTime->node().parent()->active(own);
  if (own) SetLeftNumber();
}

void UIOperation::AttachEvents() { btnChallenge->click = {this, &UIOperation::OnButtonClick}; }

void UIOperation::DetachEvents() {
  // This runs from onDestroy, when the button may already be gone.
  if (btnChallenge) btnChallenge->click = nullptr;
}

void UIOperation::SetLeftNumber() {
  const VipData& vip = *player().vip;
  // After 3 of 5 challenges the text receives 3 and 5, in this order.
  txtLeftTime->text(text::format(LangMappingKeys::Pvp_LeftTimes(),
                                 {vip.challenge_times, vip.total_challenge_times}));
}

void UIOperation::OnButtonClick(Node* go) {
  if (go != &btnChallenge->node()) return;
  const std::string& own = player().GuildInfo->GuildID;
  // Both sides need a guild for the comparison; otherwise two empty ids would count as the same
  // guild.
  if (mData->GuildID && !own.empty() && *mData->GuildID == own)
    return showRedTip(LangMappingKeys::WM_LeagueHint());
  const Ref<BuildSceneManager> home = ownCity();
  // When there is no own city at hand, the player gets the same hint as with no army.
  if (home && home->HasArmy()) return PurchaseChallengeTime();
  showRedTip(LangMappingKeys::SCM_NOARMY());
}

void UIOperation::PurchaseChallengeTime() {
  const VipData& vip = *player().vip;
  const int price = nextPrice();
  // At 5 of 5 challenges, or at a price below 1, the hint appears and no dialog opens.
  if (price < 1 || vip.challenge_times >= vip.total_challenge_times)
    return showRedTip(LangMappingKeys::Pvp_Enough());
  const CustomDialogUI::ChoiceDlg answer{this, [this](int button) {
                                           // Button 0 is the first caption in the list below, the
                                           // yes; any other button drops the challenge.
                                           if (button == 0) Challenge();
                                         }};
  CustomDialogUI::sInstance()->Choose(answer, LangMappingKeys::Pvp_BtnChallenge(),
                                      text::format(LangMappingKeys::Pvp_BuyChallenge(), {price}),
                                      {LangMappingKeys::DC_YES(), LangMappingKeys::DC_NO()});
}

void UIOperation::OnPurchaseConfirm(const std::string& result) {
  // The comparison is with the localized caption, so the text must be in the language now in use.
  if (result == LangMappingKeys::DC_YES()) Challenge();
}

void UIOperation::Challenge() {
  // Both ways of confirming pass this check. At a price of 50, 50 gems are enough and 49 bring the
  // hint.
  if (player().GetGem() < nextPrice()) return showRedTip(LangMappingKeys::Pvp_NoMoney());
  const Ref<ChallengeManager> manager = ChallengeManager::Instance();
  // The listener is attached before the request, so that an early answer is not missed.
  manager->Attach({this, &UIOperation::OnChallengeConfirm});
  manager->ChallengePlayer(mData);
}

void UIOperation::OnChallengeConfirm(const std::shared_ptr<ZVSnsEvent>& evt) {
  // Other events leave the listener attached. The first ChallengeEvent removes it, even on an
  // error, so the next attempt attaches it afresh; on an error the window stays open.
  if (!std::dynamic_pointer_cast<ChallengeEvent>(evt)) return;
  ChallengeManager::Instance()->Detach({this, &UIOperation::OnChallengeConfirm});
  if (evt->CodeErr() == 0 && mMessageReceiver) mMessageReceiver->OnCloseClick();
}

void UIOperation::onStart() { AttachEvents(); }

void UIOperation::onDestroy() { DetachEvents(); }

}  // namespace Pvp
