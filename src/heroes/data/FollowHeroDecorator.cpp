/*
 * Asks the server to add or remove follow relations and puts the answered list into the player's
 * record. The public senders build an event and hand it to Send, and the answer comes back through
 * OnFollowEventReceived, which ends by calling onDone. The player is held weakly, so PlayerExtra
 * gives none once the player is gone.
 */
#include "heroes/data/FollowHeroDecorator.h"

#include "config/assets/ZVControlCenterAssets.h"
#include "config/core/GameplayConfManager.h"
#include "game/player/PlayerData.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/PlayerDataExtra.h"
#include "heroes/data/ZVFollowDataEvent.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"

namespace QuvData {

DESCRIBE(FollowHeroDecorator) {}

std::shared_ptr<PlayerDataExtra> FollowHeroDecorator::PlayerExtra() const {
  const auto player = mData.lock();
  return player ? player->player_extra : nullptr;
}

int FollowHeroDecorator::MaxFollowHeros() const {
  return Conf::GameplayConfManager::Instance()->GetConfField(cMaxFollowHerosKey);
}

int FollowHeroDecorator::CurFollowHeros() const {
  const auto extra = PlayerExtra();
  return extra && extra->follow_hero_list ? static_cast<int>(extra->follow_hero_list->size()) : 0;
}

void FollowHeroDecorator::SendAddFollowEvent(int master_hero_id, int follow_hero_id,
                                             const FollowDlg& onDone) {
  const auto request = std::make_shared<ZVAddFollowEvent>();
  request->SetData(master_hero_id, follow_hero_id);
  Send(request, onDone);
}

void FollowHeroDecorator::SendRemoveFollowByMasterHid(int master_hero_id, const FollowDlg& onDone) {
  const auto request = std::make_shared<ZVRemoveFollowEvent>();
  request->SetData(master_hero_id);
  Send(request, onDone);
}

// The removal request is keyed by the master, so the follower's relation is looked up first.
// Without one, onDone gets null at once and nothing is sent.
void FollowHeroDecorator::SendRemoveFollowByFollowHid(int follow_hero_id, const FollowDlg& onDone) {
  const auto extra = PlayerExtra();
  const auto relation = extra ? extra->GetFollowData(EmFollowKey::Follow, follow_hero_id) : nullptr;
  if (relation) {
    SendRemoveFollowByMasterHid(relation->master_hero_id, onDone);
  } else {
    onDone(nullptr);
  }
}

void FollowHeroDecorator::Send(const std::shared_ptr<ZVFollowDataEvent>& evt,
                               const FollowDlg& onDone) {
  SnsGameManager::instance()->BindAllSendData();
  if (ZVControlCenterAssets::Instance()->fnHasFollow <= 0) return onDone(nullptr);
  const auto answered = [this, onDone](const auto& request) {
    OnFollowEventReceived(request->Data(), onDone);
  };
  // A caller who waits for the answer gets the ordinary request; without a callback it runs in the
  // background.
  if (onDone) {
    askBackend(shared_from_this(), evt, answered);
  } else {
    askInBackground(shared_from_this(), evt, answered);
  }
}

void FollowHeroDecorator::OnFollowEventReceived(const std::shared_ptr<ServerFollowData>& reply,
                                                const FollowDlg& onDone) {
  const auto player = mData.lock();
  // A reply with another code, or without player_extra, leaves the old list in place, but onDone
  // still receives it.
  if (player && reply->code == 0 && reply->player_extra) {
    if (!player->player_extra) {
      player->player_extra = std::make_shared<PlayerDataExtra>();
      // Heroes keep their own pointer to the finder, so a newly made record has to be handed to
      // each of them. Later answers only replace the list inside it.
      for (const auto& [id, hero] : player->heroDict) hero->SetIFindFollowHero(PlayerExtra());
    }
    player->player_extra->follow_hero_list = reply->player_extra->follow_hero_list;
  }
  onDone(reply);
}

}  // namespace QuvData
