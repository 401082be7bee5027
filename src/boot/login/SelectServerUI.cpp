/*
 * Lets the player pick a game server, or picks one for him. Init decides by the server played
 * last: the full list, a single card, an immediate choice or an error dialog tied to quitting the
 * game. A choice, by click or by itself, goes through Remember, which copies the server's data
 * into the player and the runtime settings, before the callback given to Init is called. The event
 * from Init is kept, since the handlers that switch between list and card build their views from
 * it again.
 */
#include "boot/login/SelectServerUI.h"

#include "boot/login/DTLoginEvent.h"
#include "boot/start/ServerConfig.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/shop/BanConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Widgets.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"
#include "scripting/QelCsProxy.h"
#include "ui/texts_and_pictures/UILabelEx.h"

using Conf::LangMappingKeys;
using ServerData = GetVirtualServersEvent::ServerData;

DESCRIBE(ServerCard, Component) {
  PARTS(serverName, serverCount, serverState, senateFlag, senateName, caesarFlag, caesarName);
  HANDLERS(OnClick);
}

// With what the server has, and its site. The player may come from another one.
static void Remember(const ServerData& server) {
  PlayerData& player = ::player();
  player.SERVER_ID = server.serverID;
  player.SERVER_NAME = server.name;
  player.UnlockWorldWarLevel(server.wb_townLimit);
  player.open_datetime = server.open_datetime;
  using Toggles = Conf::GameSettingsConfManager;
  const std::pair<const char*, int> features[] = {
      {Toggles::cKeyHasEWar, server.has_ewar},
      {Toggles::cKeyHasArtifact, server.has_artifact},
      {Toggles::cKeyHasWonder, server.has_wonder},
      {Toggles::cKeyHasFight, server.has_fight},
      {Toggles::cKeyHasBlessingLimit, server.has_blessing_limit},
      {Toggles::cKeyHasTownLevelLimit, server.has_town_level_limit}};
  // Zeros are passed on as well, so a feature the new server lacks is stated and not just left
  // out.
  for (const auto& [key, value] : features) {
    Toggles::Instance()->AddRuntimeConfig(key, value);
  }
  // With site 0 the present site stays, both in the platform configuration and in the player.
  if (server.site_id == 0) return;
  AssetsHelper::Instance()->SvConfig()->platformCf.site_id =
      PlatformConfig::SITE_ID(server.site_id);
  player.SITE_ID = server.site_id;
}

// May be called again on the same card, as InitCurServer does with curServerCard.
void ServerCard::Init(const Action& dlg, const ServerData& data) {
  mDlgClick = dlg;
  mData = data;
  serverName->text(data.name);
  // The other widgets are touched only past this point, so a compact card can leave them unset.
  if (!serverCount) return;
  serverState->node().parent()->active(true);
  serverCount->text(data.number + LangMappingKeys::FLT_SERVER());
  SetServerState(data);
  senateFlag->node().active(false);
  senateName->node().active(false);
  // The parent is shown with or without a governor; only the flag itself depends on one, and the
  // name falls back to a fixed text.
  caesarFlag->node().parent()->active(true);
  caesarFlag->node().active(data.governor != nullptr);
  if (data.governor) {
    caesarFlag->picture("ES" + data.governor->flag);
    caesarName->text(
        Conf::BanConfManager::Instance()->GetBanStringEx(data.governor->nickname, false));
  } else {
    caesarName->text(LangMappingKeys::FLT_NoCaesar());
  }
}

// States 0, 1 and 2 each set a text and a grey value. Any other value leaves the label as it was,
// which matters when a card is filled a second time.
void ServerCard::SetServerState(const ServerData& data) {
  const auto show = [&](float grey, const std::string& text) {
    serverState->grey = grey;
    serverState->brightness = 0.0099f;
    serverState->text(text);
  };
  if (data.server_state == 0) show(0.0077f, LangMappingKeys::FLT_SERVERNORMAL());
  if (data.server_state == 1) show(0.9962f, LangMappingKeys::FLT_SERVERBUSY());
  if (data.server_state == 2) show(0.99f, LangMappingKeys::FLT_SERVERCROWD());
}

void ServerCard::OnClick() {
  if (!mDlgClick) return;
  // Stored before the callback runs, so that whatever it starts finds the chosen server in the
  // player data.
  Remember(mData);
  // Not where the game chooses by itself: then the player has just said which account he wants.
  if (mData.site_id != 0) ::player().DT_ID = SnsGlobal::instance()->GetHardID();
  mDlgClick();
}

DESCRIBE(SelectServerUI, Component) {
  PARTS(selectRoot, curRoot, backBtn, goBoard, cardRoot, serverCardPrefab, curServerCard, txtTitle,
        btnSelectedServer);
  HANDLERS(EnterSelectServer, EenterCurServer);
}

void SelectServerUI::onStart() {
  // In review the choice is left to AutoSelectedServer, so the picker is hidden.
  if (QuvLua::QelCsProxy::Instance()->InReview()) node().active(false);
}

// Null when the list lacks that server. The result points into the event's list, so the event has
// to outlive it.
static const ServerData* LastPlayed(const GetVirtualServersEvent& evt) {
  const auto server = std::ranges::find(evt.dataList(), evt.lastPlay(), &ServerData::serverID);
  return server == evt.dataList().end() ? nullptr : &*server;
}

void SelectServerUI::Init(const Action& dlg, const std::shared_ptr<GetVirtualServersEvent>& evt) {
  mDlgClick = dlg;
  mEvt = evt;
  // Without an event the views stay as they are; the handlers and AutoSelectedServer cope with a
  // null mEvt, too.
  if (!evt) return;
  FixedServerData(evt);
  const ServerData* const last = LastPlayed(*evt);
  // With lastPlay -1 the list opens. Say lastPlay is 7: if 7 is in the list, it is chosen at once
  // when IsLogined is set and shown on the single card when not; if 7 is missing, the error dialog
  // comes when IsLogined is set, otherwise the list.
  if (evt->lastPlay() == -1 || (!last && !*DTLoginEvent::IsLogined)) {
    InitServerList(evt);
  } else if (!last) {
    tellPlayer({Owner::always(), &SnsGlobal::GameQuit}, LangMappingKeys::WM_LOGIN_SERVER_ERROR());
  } else if (*DTLoginEvent::IsLogined) {
    Choose(*last);
  } else {
    InitCurServer(evt);
  }
}

void SelectServerUI::FixedServerData(const std::shared_ptr<GetVirtualServersEvent>& evt) {
  const bool several = evt->dataList().size() > 1;
  txtTitle->text(several ? LangMappingKeys::FLT_CURSERVER() : LangMappingKeys::FLT_Welcome());
  btnSelectedServer->active(several);
  // One alone stands in the middle, without a board.
  goBoard->active(several);
  const Vec3 place = cardRoot->node().localPosition();
  // With several servers a cellWidth of 300 gives x = -150. x is set outright and not added to, so
  // repeated calls do not shift the grid further.
  cardRoot->node().localPosition({several ? -cardRoot->cellWidth / 2 : 0, place.y, place.z});
}

void SelectServerUI::InitServerList(const std::shared_ptr<GetVirtualServersEvent>& evt) {
  if (!evt) return;
  // Otherwise each opening of the list would add another set of cards.
  ClearServerCard();
  selectRoot->active(true);
  curRoot->active(false);
  // Without a last server there is no single card to go back to.
  backBtn->active(evt->lastPlay() != -1);
  for (const ServerData& server : evt->dataList()) {
    Node* const card = Node::instantiate(serverCardPrefab, &cardRoot->node());
    card->localPosition({0, 0, 0});
    card->localScale({1, 1, 1});
    card->active(true);
    Ref(card->get<ServerCard>())->Init(mDlgClick, server);
    mCardList.push_back(card);
  }
  // All cards were put at the origin; the grid has to spread them.
  cardRoot->layoutWanted = true;
}

void SelectServerUI::InitCurServer(const std::shared_ptr<GetVirtualServersEvent>& evt) {
  // An empty list leaves the present view alone, and the fallback to the first entry below relies
  // on that.
  if (!evt || evt->dataList().empty()) return;
  ClearServerCard();
  selectRoot->active(false);
  curRoot->active(true);
  const ServerData* const last = LastPlayed(*evt);
  curServerCard->Init(mDlgClick, last ? *last : evt->dataList().front());
}

void SelectServerUI::ClearServerCard() {
  for (const Ref<Node>& card : std::exchange(mCardList, {})) {
    if (card) card->destroy();
  }
}

void SelectServerUI::EnterSelectServer() { InitServerList(mEvt); }

void SelectServerUI::EenterCurServer() { InitCurServer(mEvt); }

// False outside of review or without servers; then nothing has been chosen.
bool SelectServerUI::AutoSelectedServer() {
  if (!QuvLua::QelCsProxy::Instance()->InReview() || !mEvt || mEvt->dataList().empty())
    return false;
  const ServerData* const last = LastPlayed(*mEvt);
  Choose(last ? *last : mEvt->dataList().front());
  return true;
}

// Unlike a click on a card, this leaves DT_ID alone and stores the server even when there is no
// callback.
void SelectServerUI::Choose(const ServerData& server) {
  Remember(server);
  if (mDlgClick) mDlgClick();
}
