// The front through which the game talks to the backend. Whoever asks for something uses
// AskBackend.h, which hands it on:
//   ZVSnsProxy::Instance()->addToSendQueue(evt);
//
// It outlives scene changes and moves the queue on each frame.
#pragma once

#include "engine/object/Component.h"
#include "net/requests/ZVSnsManager.h"

class ZVSnsData;

struct ZVSnsProxy_ISnsDestroy {
  virtual ~ZVSnsProxy_ISnsDestroy() = default;
  virtual void OnSnsDestroy() = 0;
  DESCRIBED(ZVSnsProxy_ISnsDestroy)
};

// What one action of the player changes travels as one while this lives: the backend gets all of it
// or nothing.
//
//   const SentTogether upload;
//   session.BindAllSendData();
//   ZVSnsProxy::Instance()->addToSendQueue(result);
class SentTogether {
 public:
  SentTogether();
  ~SentTogether();
  SentTogether(const SentTogether&) = delete;
  SentTogether& operator=(const SentTogether&) = delete;

 private:
  const int waitingBefore_;
};

class ZVSnsProxy : public Component {
 public:
  using ISnsDestroy = ZVSnsProxy_ISnsDestroy;
  using SnsReceived = ZVSnsManager::SnsReceived;
  using TypeParser = ZVSnsManager::TypeParser;
  using HeartbeatDelegate = Delegate<void(const std::shared_ptr<ZVSnsEvent>& evt)>;

  // Who hears of the end of this component, the last one first.
  class SnsObserver {
   public:
    void AddObserver(ISnsDestroy* observer);  // once
    void RemoveObserver(ISnsDestroy* observer);
    void ClearObserver() { mObservers.clear(); }
    void Notify();

   private:
    std::vector<Action> mObservers;
  };

  static Ref<ZVSnsProxy> Instance();
  static bool IsCreated();

  void addToSendQueue(const std::shared_ptr<ZVSnsEvent>& request);
  bool addListener(const SnsReceived& listener, bool isTop = false);
  bool removeListener(const SnsReceived& listener);
  bool removeListener(const Owner& target);
  void SendHeartbeat();
  void clearQueue();
  void EndSession();
  void EndGame();
  void sendAllEventsImmediately();
  void SendMergeEventsImmediately();
  void RegisterTypeParse(const std::string& typeName, const TypeParser& parser);
  float NextMessageTime() const;

  static std::string CompressString(const std::string& text);
  static std::string DecompressBytes(const std::string& bytes);
  static std::string CompressZlibBts(const std::string& text);
  static std::string DecompressZlibBts(const std::string& bytes);
  static std::string DecompressMemoryBytes(const std::string& bytes);
  static std::string jsonEncode(const JsonValue& value);
  static JsonValue jsonDecode(const std::string& text);

  // The kind of transfer that new requests get.
  static const Type& DataType();
  static std::shared_ptr<ZVSnsData> createSnsData();
  void SetSnsNewApiMode(int mode);

  // Settings of ZVSnsConfig by name. What cannot be is logged and changes nothing.
  Value getSnsConfig(const std::string& name) const;
  void setSnsConfig(const std::string& name, const Value& value);
  // Operations of the queue by name.
  const Function* getSnsMethod(const std::string& name) const;
  Value callSnsMethod(const std::string& name, const ValueList& arguments = {}) const;
  int StopAutoUpdate() const;
  void StopAutoUpdate(int stop);
  int QueueCount() const;

  SnsObserver& Observer() { return mObserver; }
  void SetHeartbeatDelegate(const HeartbeatDelegate& callback) { mHeartDlg = callback; }
  void OnHeartbeatReceived(const std::shared_ptr<ZVSnsEvent>& request);

  void onWake() override;
  void onStart() override;
  void onFrame() override;
  void onDestroy() override;

 private:
  SnsObserver mObserver;
  HeartbeatDelegate mHeartDlg;
  DESCRIBED(ZVSnsProxy)
};
