// One operation of the backend: its parameters on the way out, its reply on the way back. Each
// operation is a class derived from this one. Its private constants travel as parameters, first of
// all the name of the operation:
//
//    private:
//     static constexpr const char* api_name = "api.postHeartBeat";
//
// The queue (ZVSnsManager) takes a request through encode, BeforeSent, OnSent, OnRetry, decode and
// OnReceived. A request is made with std::make_shared and sent once.
#pragma once

#include "core/json/JsonValue.h"
#include "net/requests/ServerErrorCode.h"
#include "net/requests/ZVSnsDefs.h"

class ZVSnsData;

class ZVSnsEvent : public std::enable_shared_from_this<ZVSnsEvent> {
 public:
  enum class JsonErr : int { None = 0, TypeError = 1, NotSupport = 2 };
  using SnsDlg = Delegate<void(const std::shared_ptr<ZVSnsEvent>& evt)>;
  using DataTrigger = Event<const std::shared_ptr<JsonMap>&>;

  std::shared_ptr<ZVSnsData> snsData;  // the transfer, with both maps
  bool isCrucial = true;               // in order, one at a time, with retries
  ServerErrorCode code = ServerErrorCode::NONE;

  // What watches all traffic.
  static inline Static<DataTrigger> sOnEncodeTrigger;
  static inline Static<DataTrigger> onDecodeTrigger;
  static inline Static<DataTrigger> sBeforeSentTrigger;
  static inline Static<DataTrigger> sOnSentTrigger;
  static inline Static<Delegate<void(int count)>> sOnRetryTrigger;  // 0 once the reply is there

  ZVSnsEvent();
  virtual ~ZVSnsEvent() = default;

  virtual void encode();
  virtual void OnSent();
  virtual void OnRetry(int count);
  virtual void decode();
  virtual void OnReceived();
  void BeforeSent();

  // Parameters are plain values, maps and lists. What is refused leaves a text in StrErr.
  void SetJsonData(const std::string& key, const Value& value);
  void SetJsonDataArray(const std::string& key, const Value& value);  // appends to a list
  static JsonErr SetJsonData(JsonMap& map, const std::string& key, const Value& value);
  static JsonErr SetJsonDataArray(JsonMap& map, const std::string& key, const Value& value);

  // Called with this request when its reply has been read.
  void SetSnsDlg(const SnsDlg& dlg) { mSnsDlg = dlg; }
  // Undoes what was marked as sent or paid ahead. It runs once, before anybody hears of the reply,
  // when the backend refuses the request or no answer will come.
  void WhenRefused(const Action& undo) { mUndo.push_back(undo); }
  void GiveBack();
  void setServerType(ZVSnsDefs::ServerType type) { mServerType = type; }

  bool IsLogin() const;  // carries no session; its reply brings one
  void IsLogin(bool login);
  int CodeErr() const;  // 0, a code of Sns::ZVSnsDefs, or the reply's own
  std::string StrErr() const;
  float MsgTime() const;
  void MsgTime(float time);
  std::string SentT() const;
  // For scripts.
  const std::shared_ptr<JsonMap>& LuaSendData() const { return mSendData; }
  const std::shared_ptr<JsonMap>& LuaRecvData() const { return mRecvData; }

  // Replies hold numbers as numbers or as texts. None and what does not fit read as the empty
  // value.
  static std::string jsEmptyToString(const JsonValue& value);
  static std::string jsToString(const JsonValue& value);
  static int jsToInt(const JsonValue& value);
  static int jsEmptyToInt(const JsonValue& value);
  static int GetJsonInt(const JsonValue& value);
  static bool GetJsonBool(const JsonValue& value);
  static bool IsBaseType(const Value& value);
  static std::string TypeName(const Value& value);  // short, for reports and conversions

  // None when no request class has that name.
  static std::shared_ptr<ZVSnsEvent> NewInstance(const std::string& className);
  template <class T>
  static std::shared_ptr<T> NewInstance() {
    return std::make_shared<T>();
  }

 protected:
  void addJsonData(const std::string& key, const Value& value) { SetJsonData(key, value); }
  void addJsonDataArray(const std::string& key, const Value& value) {
    SetJsonDataArray(key, value);
  }
  void CodeErr(int code);
  void StrErr(const std::string& text);
  const std::shared_ptr<JsonMap>& SendData();
  const std::shared_ptr<JsonMap>& RecvData();  // none before the reply
  void Reset();                                // takes the next reply anew

 private:
  std::shared_ptr<JsonMap> mSendData, mRecvData;
  ZVSnsDefs::ServerType mServerType = ZVSnsDefs::ServerType::Game;
  SnsDlg mSnsDlg;
  std::vector<Action> mUndo;
  DESCRIBED(ZVSnsEvent)
};
