// The choice of a game server: the one played last on a single card, or all of them as a list.
#pragma once

#include "boot/login/GetVirtualServersEvent.h"
#include "engine/object/Component.h"

class Grid;
class Image;
class Label;
class Node;
class UILabelEx;

// A compact card has no serverCount and shows the name only.
class ServerCard : public Component {
 public:
  Ref<UILabelEx> serverName, serverCount, serverState;
  Ref<Image> senateFlag;
  Ref<Label> senateName;
  Ref<Image> caesarFlag;
  Ref<Label> caesarName;

  void Init(const Action& dlg, const GetVirtualServersEvent::ServerData& data);
  void SetServerState(const GetVirtualServersEvent::ServerData& data);
  void OnClick();  // the player's choice

 private:
  Action mDlgClick;
  GetVirtualServersEvent::ServerData mData;
  DESCRIBED(ServerCard)
};

class SelectServerUI : public Component {
 public:
  Ref<Node> selectRoot, curRoot;  // the list, the single card
  Ref<Node> backBtn;
  Ref<Node> goBoard;  // below the list
  Ref<Grid> cardRoot;
  Ref<Node> serverCardPrefab;
  Ref<ServerCard> curServerCard;
  Ref<Label> txtTitle;
  Ref<Node> btnSelectedServer;  // opens the list

  void Init(const Action& dlg, const std::shared_ptr<GetVirtualServersEvent>& evt);
  void FixedServerData(const std::shared_ptr<GetVirtualServersEvent>& evt);
  void InitServerList(const std::shared_ptr<GetVirtualServersEvent>& evt);
  void InitCurServer(const std::shared_ptr<GetVirtualServersEvent>& evt);
  void ClearServerCard();
  void EnterSelectServer();
  void EenterCurServer();
  bool AutoSelectedServer();  // true when it has chosen by itself

  void onStart() override;

 private:
  void Choose(const GetVirtualServersEvent::ServerData& server);

  std::shared_ptr<GetVirtualServersEvent> mEvt;
  std::vector<Ref<Node>> mCardList;
  Action mDlgClick;
  DESCRIBED(SelectServerUI)
};
