// What outlives the scenes and tells of a session is cleared here when it ends, whoever logs in
// next: the player, the battle or the replay that he was in, its speed, an answer that was awaited,
// a window above all scenes. Who adds such state adds a line.
#include "alliance/guild/QelJoinInviteDialogUI.h"
#include "alliance/inbox/ActivityInfoUI.h"
#include "alliance/window/BuyResUpgradeEmpireUI.h"
#include "base/buildings/EmpireCastle.h"
#include "base/scene/ZVGlobalDataManager.h"
#include "base/training/IntegratedCampManager.h"
#include "battle_session/hud/ResultUI.h"
#include "boot/accounts/EMailManager.h"
#include "boot/accounts/PlayerBindingManager.h"
#include "boot/start/ServerConfig.h"
#include "channels/payment/ChoosePayUI.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/player/KnownAmounts.h"
#include "game/player/Opponent.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "heroes/data/HeroSoulManager.h"
#include "heroes/data/SkinDungeonArmyHelper.h"
#include "heroes/data/UIHeroSoulDialogBox.h"
#include "heroes/data/UIHeroSoulGifts.h"
#include "heroes/screens/HeroFashionManager.h"
#include "heroes/screens/UIHeroGainView.h"
#include "heroes/screens/UISkinDialogView.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "net/session/EndOfSession.h"
#include "net/session/InstructionManager.h"
#include "net/session/SnsGlobal.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/dungeon_and_raid/UIPetRaidGiftDialog.h"
#include "pets/collection/PetManager.h"
#include "social/alliance_social/InvitationCodeUI.h"
#include "social/alliance_social/InvitationManager.h"
#include "tutorial/TutRoot.h"
#include "ui/dialogs/UIPopupDesc.h"

namespace {

// Builds a fresh player and carries over only the passport, the server's details and the world war
// level; everything else starts from its defaults. The site comes from the configuration, not from
// the old player. A field that must outlast a session has to be copied here.
std::shared_ptr<PlayerData> nextPlayer(const PlayerData& old) {
  const auto next = std::make_shared<PlayerData>();
  next->SITE_ID = ServerConfig::IntSiteID();
  next->DT_ID = old.DT_ID;
  next->SERVER_ID = old.SERVER_ID;
  next->SERVER_NAME = old.SERVER_NAME;
  next->open_datetime = old.open_datetime;
  next->UnlockWorldWarLevel(old.UnlockWorldWarLevel());
  return next;
}

void forgetPossessions() {
  KnownAmounts::forgetPlayer();
  Sns::InstructionManager::Instance()->Clear();
  const auto camps = QuvData::IntegratedCampManager::Instance();
  if (camps->IsReleased()) camps->Clear();
  EmpireCastle::mMilitaryBuf->clear();
  BlessingItemManager::Instance()->ForgetPlayer();
  QuvData::HeroFashionManager::Instance()->ForgetPlayer();
  QuvData::HeroSoulManager::Instance()->ForgetPlayer();
  QelPet::PetManager::Instance()->ForgetPlayer();
  // The live slot is read directly, so the codes are reset only where a manager is present.
  if (const Ref<InvitationManager> codes = *live<InvitationManager>)
    codes->GetInvitationInfo("", "", {});
}

// Their scenes do this on the way home, which nobody has taken.
void leaveBattle(PlayerManager& manager) {
  // The clock's scale belongs to the program and not to a scene, so a replay left at four times
  // the speed would make the login scene run at that speed too.
  Clock::scale(1);
  ResultUI::SetAsyncRes(false);
  // Both rates sit on the manager, which stays when its player is replaced, so they would pass to
  // the next player unless set back to 1.
  manager.RobGoldRate(1);
  manager.RobFoodRate(1);
  QuvData::SkinDungeonArmyHelper::Instance()->ClearSkinMilitary();
  QuvData::ZVGlobalDataManager::Instance()->SetReplay(false);
  QelPet::PetReplayManager::Instance()->EndReplay();
}

}  // namespace

void closeWindowsOfSession() {
  QuvUI::UIHeroGainView::Close();
  QuvUI::UIHeroSoulDialogBox::Close();
  QuvUI::UISkinDialogView::Close();
  QuvUI::UIHeroSoulGifts::Close();
  QelTut::QelJoinInviteDialogUI::CloseIfOpen();
  if (const Ref<ChoosePayUI> choice = *live<ChoosePayUI>) choice->OnClickCloseHandler();
  const SnsGlobal& global = *SnsGlobal::instance();
  // Windows below this node survive a change of scene together with it, so loading the login would
  // not remove them. This needs a live SnsGlobal, because the reference above is taken without a
  // test.
  for (auto* page : global.node().allBelow<QuvUI::UIPopupDesc>()) page->OnCloseClick();
  for (auto* gift : global.node().allBelow<QelPet::UIPetRaidGiftDialog>())
    gift->OnRewardCloseClick();
  for (const Ref<QuvUIBase>& window :
       {Ref<QuvUIBase>(global.buyResUpEmpireUI), Ref<QuvUIBase>(global.activityInfoUI),
        Ref<QuvUIBase>(global.InvitationCodeUi)}) {
    // Only windows that are open get Close, so one that is already hidden does not go through its
    // closing steps again.
    if (window && window->node().active()) window->Close(true);
  }
  if (global.feedBack) global.feedBack->active(false);
  if (const auto accounts = EMailManager::instance()) accounts->Close();
  if (const auto accounts = PlayerBindingManager::instance()) accounts->Close();
}

// The order matters: what concerns the old player comes first, then the exchange, then the state
// kept elsewhere, and the windows last. Without a manager nothing at all is cleared.
void SnsGlobal::ReinitPlayerData() {
  PlayerManager* manager = PlayerManager::instance();
  if (!manager) return;
  TutRoot* tutorial = TutRoot::sInstance();
  // This works on the old player object and would miss it after the exchange below.
  if (tutorial) manager->Player->ClearAddGem();
  leaveBattle(*manager);
  // The player is replaced, not emptied in place. Code that kept the former pointer still sees the
  // old values and has to fetch manager->Player again.
  manager->Player = nextPlayer(*manager->Player);
  forgetOpponent();
  if (tutorial) tutorial->ResetNormal();
  forgetPossessions();
  closeWindowsOfSession();
}
