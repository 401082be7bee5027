// What most replies of the backend begin with: a code, 0 for success, and a text for the player.
#pragma once

namespace QuvData {

struct BaseServerData {
  int code = -1;
  std::string msg;

  virtual ~BaseServerData() = default;
  void ShowMessage() const;  // as a tip: green for success, else red
  DESCRIBED(BaseServerData)
};

}  // namespace QuvData

namespace Sns {

struct BaseServerData {
  int code = -1;
  std::string msg;
  static inline Static<Delegate<void(int code, const std::string& msg)>> sMessageDlg;

  virtual ~BaseServerData() = default;
  void ShowMessage() const;  // through sMessageDlg
  DESCRIBED(BaseServerData)
};

}  // namespace Sns
