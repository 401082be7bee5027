// The page of server announcements before the login: the notices for this site as a column of
// cards. Without an answer from the server it shows a notice of its own.
#pragma once

#include "engine/object/Component.h"

class AnnounceCardUI;
class Node;
class Routine;
struct ServerAnnounceLog_AnnounceData;

class ServerAnnounceLog : public Component {
 public:
  using AnnounceData = ServerAnnounceLog_AnnounceData;

  struct NoticeData {
    std::string id_i, title_s, text_s, date_s;
    int site_id_i = 0;  // -1 for every site
    int isnew_i = 0;
    DESCRIBED(NoticeData)
  };

  int LogNum = 10;  // most cards at once
  Ref<Node> AnnouncePrefab, AnnounceParent;

  Event<int> EvtOnUiClosed;  // with 0

  virtual void Init();  // fetches the notices and shows them
  void InitWithData(const std::shared_ptr<AnnounceData>& data);
  Routine AsyncLoadAnnounce(std::string url);
  void DisplayAnnounce();
  void ClearAnnounces();
  void OnClickClose();
  void Hide();
  void Open();  // these two only show and hide the page
  void Close();
  const std::shared_ptr<AnnounceData>& Data() const { return mData; }

  void onDestroy() override;

 protected:
  std::shared_ptr<AnnounceData> mData;

 private:
  std::vector<Ref<AnnounceCardUI>> announceList;
  DESCRIBED(ServerAnnounceLog)
};

struct ServerAnnounceLog_AnnounceData {
  std::shared_ptr<std::vector<ServerAnnounceLog::NoticeData>> notices;  // none: none were sent

  virtual ~ServerAnnounceLog_AnnounceData() = default;
  void read(const std::string& xml);  // throws when it is none
  DESCRIBED(ServerAnnounceLog_AnnounceData)
};
