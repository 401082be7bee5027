// One HTTP transfer to the backend: the request and reply maps, the body, and what came of it. All
// transfers share the session, which the reply to a login brings.
#pragma once

#include "core/json/JsonValue.h"

class Form;
class WebRequest;

// Both values are sent with every request after the login.
struct UTRefer {
  std::string snsU;  // empty: not logged in
  int snsT = 0;
  DESCRIBED(UTRefer)
};

class ZVSnsData {
 public:
  std::shared_ptr<JsonMap> sendData = std::make_shared<JsonMap>();
  std::shared_ptr<JsonMap> recvData;  // none until there is a result
  bool isLogin = false;
  int codeErr = 0;  // of Sns::ZVSnsDefs, or the reply's own code
  std::string strErr;
  float msgDelta = 0;

  virtual ~ZVSnsData() = default;

  bool isReady() const { return !snsMsg; }
  virtual bool isDone() const;
  bool isError() const;  // nothing came back
  void reset();
  void retry(int timeout);       // sends the first body again
  void requestWWW(int timeout);  // in whole seconds; 0 for none
  void encode();                 // adds the session
  void decode();
  void DecodeMultiData(const std::shared_ptr<JsonMap>& data);  // a part of a merged reply
  void checkNetError();
  std::shared_ptr<Form> getSendForm() const;
  std::shared_ptr<JsonMap> getJsonData(const std::string& text);

  static bool IsLogined() { return !session->snsU.empty(); }
  static void clearUT() { *session = {}; }

 protected:
  virtual std::shared_ptr<WebRequest> NewRequest(int timeout) const;

  std::string mCachedSendBytes;
  std::shared_ptr<Form> mCachedSendForm;  // instead, when bodies are forms

 private:
  void Start(int timeout);
  void TakeSession();

  static inline Static<UTRefer> session;
  std::shared_ptr<WebRequest> snsMsg;  // none while idle
  DESCRIBED(ZVSnsData)
};

// Sends packed bodies with PUT.
class ZVSnsWebData : public ZVSnsData {
 protected:
  std::shared_ptr<WebRequest> NewRequest(int timeout) const override;
  DESCRIBED(ZVSnsWebData)
};

// Ends transfers that take too long. One that failed is never done: it ends with the time that its
// request has.
class ZVSnsBriskoData : public ZVSnsData {
 public:
  bool isDone() const override;

 protected:
  std::shared_ptr<WebRequest> NewRequest(int timeout) const override;
  DESCRIBED(ZVSnsBriskoData)
};
