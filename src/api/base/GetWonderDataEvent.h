// The wonders of a player: reading, enhancing and moving them. The spellings of "sliver" are the
// server's.
#pragma once

#include "net/requests/ZVSnsEvent.h"

// Used only inside shared_ptr here, so code that looks into a wonder must include the full
// definition.
struct WonderData;
namespace Gof {
class QelObserverProxy;
}

namespace SnsWonder {

struct GetWonderDataEvent_WonderCurrency {
  int wonder_gold = 0;
  int wonder_sliver = 0;
  DESCRIBED(GetWonderDataEvent_WonderCurrency)
};

struct GetWonderDataEvent_ServerWonderData {
  // Held by value, so it can be read without a null check and starts at 0 for both amounts. The
  // reply to enhancing has a pointer in its place.
  GetWonderDataEvent_WonderCurrency currency;
  std::vector<std::shared_ptr<WonderData>> map;

  // Not const, because the first call creates the proxy.
  const std::shared_ptr<Gof::QelObserverProxy>& Observer();  // of the window that shows it

 private:
  // Not a part of the reply and not among the described fields. A copy of the record made after
  // the first Observer() call shares the proxy; one made earlier gets its own.
  std::shared_ptr<Gof::QelObserverProxy> mObserver;
  DESCRIBED(GetWonderDataEvent_ServerWonderData)
};

class GetWonderDataEvent : public ZVSnsEvent {
 public:
  using WonderCurrency = GetWonderDataEvent_WonderCurrency;
  using ServerWonderData = GetWonderDataEvent_ServerWonderData;

  void SetData(const std::string& uid);
  // Refers to a pointer that the event owns; copy it if the record must outlive the event.
  const std::shared_ptr<ServerWonderData>& Data();

 private:
  static constexpr const char* api_name = "wonder.getPlayerStatus";

  std::shared_ptr<ServerWonderData> mData;
  DESCRIBED(GetWonderDataEvent)
};

struct EnhanceWonderDataEvent_WonderCurrency {
  int wonder_gold = 0;
  int wonder_silver = 0;
  DESCRIBED(EnhanceWonderDataEvent_WonderCurrency)
};

struct EnhanceWonderDataEvent_ServerEnhanceData {
  // Being a pointer, it tells a reply without a currency from one with zero amounts. Check it
  // before taking over the numbers.
  std::shared_ptr<EnhanceWonderDataEvent_WonderCurrency> currency;  // may be missing
  std::shared_ptr<WonderData> build_data;
  DESCRIBED(EnhanceWonderDataEvent_ServerEnhanceData)
};

class EnhanceWonderDataEvent : public ZVSnsEvent {
 public:
  using WonderCurrency = EnhanceWonderDataEvent_WonderCurrency;
  using ServerEnhanceData = EnhanceWonderDataEvent_ServerEnhanceData;

  void SetData(const std::string& uid, int build_id);
  const std::shared_ptr<ServerEnhanceData>& Data();

 private:
  static constexpr const char* api_name = "wonder.enhanceItem";

  // Null until Data() is called, which fills it from the reply.
  std::shared_ptr<ServerEnhanceData> mData;
  DESCRIBED(EnhanceWonderDataEvent)
};

class SaveWonderBuildingEvent : public ZVSnsEvent {
 public:
  // The fields are plain gold and silver here, without the prefix that the other two replies use,
  // so this type can't stand in for theirs.
  struct WonderCurrency {
    int gold = 0;
    int silver = 0;
    DESCRIBED(WonderCurrency)
  };
  struct ServerWonderData {
    WonderCurrency currency;
    int wonder_gold = 0;
    int wonder_sliver = 0;
    std::vector<std::shared_ptr<WonderData>> map;
    DESCRIBED(ServerWonderData)
  };

  // Sends exactly the wonders given, with no mark of which ones moved. The list is only read, and
  // changes made to it after the call don't reach the request.
  void SetData(const std::string& uid, const std::vector<std::shared_ptr<WonderData>>& map);

 private:
  static constexpr const char* api_name = "wonder.saveWonderBuilding";
  DESCRIBED(SaveWonderBuildingEvent)
};

}  // namespace SnsWonder
