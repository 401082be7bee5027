// A request to the backend that a script builds and watches. Its observers get one of cLuaEventSk
// and the parameters or the reply.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace QuvData {
class LuaObserverProxy;
}

namespace QuvLua {

enum class cLuaEventSk : int { None = 0, OnEncode = 1, OnSent = 2, OnDecode = 3, OnReceived = 4 };

class ZVCustomLuaEvent : public ZVSnsEvent {
 public:
  void SetApi(const std::string& name);  // without it no "api_name" is sent
  const std::shared_ptr<QuvData::LuaObserverProxy>& LuaProxy();

  void encode() override;
  void OnSent() override;
  void decode() override;
  void OnReceived() override;

 private:
  void Notify(cLuaEventSk step, const std::shared_ptr<JsonMap>& data);

  std::string api_name = "lua.testEvent";
  std::shared_ptr<QuvData::LuaObserverProxy> mLuaProxy;  // made when it is first asked for
  DESCRIBED(ZVCustomLuaEvent)
};

}  // namespace QuvLua
