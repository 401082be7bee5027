/*
 * Describes the server picker and the card that stands for one server in it. The picker's Init
 * takes the whole server list event, while a card's Init takes a single ServerData from such an
 * event. Both are also given an Action, and clicks reach them through the methods listed as
 * handlers.
 */
#include "boot/SelectServerUI.h"

DESCRIBE(ServerCard, Component) {
  PARTS(serverName, serverCount, serverState, senateFlag, senateName, caesarFlag, caesarName);
  HANDLERS(OnClick);
}

void ServerCard::Init(const Action& /*dlg*/, const GetVirtualServersEvent::ServerData& /*data*/) {
  NOT_BUILT();
}

// Takes the same ServerData as Init, so the state can be set apart from the rest of the card.
void ServerCard::SetServerState(const GetVirtualServersEvent::ServerData& /*data*/) { NOT_BUILT(); }

void ServerCard::OnClick() { NOT_BUILT(); }

DESCRIBE(SelectServerUI, Component) {
  // The card of the current server is a part of its own, beside the prefab and the root for the
  // cards.
  PARTS(selectRoot, curRoot, backBtn, cardRoot, serverCardPrefab, curServerCard, txtTitle,
        btnSelectedServer);
  // EenterCurServer is spelled just as the method is; renaming one without the other would break
  // the match.
  HANDLERS(EnterSelectServer, EenterCurServer);
}

// FixedServerData, InitServerList and InitCurServer take the same event type, so the full list and
// the current server can come from one reply.
void SelectServerUI::Init(const Action& /*dlg*/,
                          const std::shared_ptr<GetVirtualServersEvent>& /*evt*/) {
  NOT_BUILT();
}

void SelectServerUI::FixedServerData(const std::shared_ptr<GetVirtualServersEvent>& /*evt*/) {
  NOT_BUILT();
}

void SelectServerUI::InitServerList(const std::shared_ptr<GetVirtualServersEvent>& /*evt*/) {
  NOT_BUILT();
}

void SelectServerUI::InitCurServer(const std::shared_ptr<GetVirtualServersEvent>& /*evt*/) {
  NOT_BUILT();
}

void SelectServerUI::ClearServerCard() { NOT_BUILT(); }

void SelectServerUI::EnterSelectServer() { NOT_BUILT(); }

void SelectServerUI::EenterCurServer() { NOT_BUILT(); }

// Unlike the click handlers this returns a bool, so its caller can tell two outcomes apart.
bool SelectServerUI::AutoSelectedServer() { NOT_BUILT(); }

void SelectServerUI::onStart() { NOT_BUILT(); }

void SelectServerUI::Choose(const GetVirtualServersEvent::ServerData& /*server*/) { NOT_BUILT(); }
