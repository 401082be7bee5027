// A request in the queue: when it was sent, how often it was tried again, and the steps that its
// request takes meanwhile. A merged request also delivers its members.
#pragma once

#include "core/json/JsonValue.h"

class ZVSnsData;
class ZVSnsEvent;

class ZVDataProxy {
 public:
  enum class NetSK : int { None = 0, Retry = 1, WaitRetry = 2, Done = 3 };
  using ConvertDlg = Delegate<void(JsonMap& sendData)>;
  using MemberDlg = Delegate<void(ZVDataProxy& member, const std::shared_ptr<JsonMap>& reply)>;

  std::shared_ptr<ZVSnsEvent> sourceObj;

  ZVDataProxy(const std::shared_ptr<ZVSnsEvent>& source, const ConvertDlg& convert);

  // Somebody else may sign in next: nobody hears of the replies to what was asked before. For
  // ZVSnsManager::EndSession, which sees to the requests that wait.
  static void EndSession();
  bool IsHeard() const;

  void update();             // sends again when that is due
  float CurTimeout() const;  // of the present attempt, in seconds
  bool isTimeout() const;
  bool isDone() const;
  bool isError();
  bool canRetry() const;
  void retry();
  void setTimeout();  // gives up

  void requestWWW();
  void encode();
  void BeforeSent();
  void OnSent();
  void decode();
  void DecodeMultiData(const std::shared_ptr<JsonMap>& data);
  void OnReceived();
  void GiveBack();  // it will never be answered, nor its members

  void SetCachedMessages(const std::vector<std::shared_ptr<ZVDataProxy>>& members,
                         const MemberDlg& dlg);
  // Scripts hear of each member by its name, and may change it.
  void TellMembers() { mTellsMembers = true; }
  void DoMultiProxy();
  std::shared_ptr<JsonMap> GetApiData(const std::string& api) const;  // of a merged reply

  bool IsCrucial() const;
  bool IsMulti() const { return mIsMulti; }
  const std::vector<std::shared_ptr<ZVDataProxy>>& Members() const { return mCachedMsgs; }
  const std::string& Api() const { return mApi; }
  ZVSnsData& Data() const;

 private:
  static constexpr double NOT_READY_TIME = -10;

  double mStartSendTime = NOT_READY_TIME;  // real time of the last sending
  int mRetryTimes = 0, mErrorTimes = 0;
  NetSK mState = NetSK::None;
  const int mSession;  // in which it was asked
  bool mIsMulti = false, mTellsMembers = false;
  bool mGivenUp = false;  // after the last time-out there is nothing to decode
  ConvertDlg dlgArgs;
  std::vector<std::shared_ptr<ZVDataProxy>> mCachedMsgs;
  MemberDlg mCachedDlg;
  std::string mApi;
  DESCRIBED(ZVDataProxy)
};
