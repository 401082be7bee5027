// Settings of the game by name: from a downloaded bundle when one is open, else from the list that
// comes with the program. Whoever depends on them registers a callback for when they are ready.
#pragma once

#include "engine/object/Component.h"
#include "engine/store/DataAsset.h"
#include "net/requests/CommonSnsEvent.h"

class Bundle;
class Routine;
struct VersionCheckEx_GatewayRef;

class GameDataLoader : public DataAsset {
 public:
  using InitCallback = Action;

  // Asks for the current bundle; a good answer starts its download.
  class RequestGameDataVersionEvent : public CommonSnsEvent {
   public:
    explicit RequestGameDataVersionEvent(Component* routineHolder)
        : CommonSnsEvent("report.requestGameDataVersion"), mRoutineHolder(routineHolder) {}
    void response(int code) override;

   private:
    Ref<Component> mRoutineHolder;
    DESCRIBED(RequestGameDataVersionEvent)
  };

  static Ref<GameDataLoader> Instance();

  static void RegisterCallback(const InitCallback& callback);
  // Runs the callbacks with what comes with the program; the other form fetches the bundle first.
  static void RequestGameData(const InitCallback& nextStep);
  static void RequestGameData(Component* routineHolder, const InitCallback& nextStep);
  static void FailLoad(const std::string& reason);

  // None when there is no such asset, or it is of another type.
  template <class T>
  static T* Load(const std::string& name) {
    return dynamic_cast<T*>(Load(name, typeOf<T>()));
  }
  // Loads it when it is first asked for. Each type has one name.
  template <class T>
  static T* LoadOnce(const std::string& name) {
    static Static<Ref<T>> kept;
    if (!*kept) *kept = Load<T>(name);
    return kept->get();
  }
  static Asset* Load(const std::string& name, const Type& type);
  static Asset* Load(const std::string& name);
  static const Dictionary<std::string, Ref<Asset>>& DictLocalGameData();

  // Addresses from the gateway's reply, in force once the callbacks have run.
  static inline Static<std::shared_ptr<VersionCheckEx_GatewayRef>> sGateway;

  Array<Ref<Asset>> m_LocalGameData;
  std::vector<Ref<Asset>> m_LocalGameDataEx;
  int cipherStart = 0, cipherFactor = 0;  // of the bundle's key, as the tool has it that packs them

 private:
  static constexpr const char* kPlatform = "android";

  static void RunCallbacks();
  static Routine Download(std::string version);
  static void Open(Bundle* fetched);
  DESCRIBED(GameDataLoader)
};
