// Delivers what scene objects say to each other: at once, or on the first fixed step after a delay.
// It finds the receiver by its unique id, offers the message to its state machine, carries out
// changes of state, and uses message objects again. Delays count in fixed steps, so that a replay
// delivers everything at the same moment.
#pragma once

#include "engine/object/Component.h"
#include "game/objects/QELMessage.h"

class QELObject;
struct AttackMsg;
struct SetStateMsg;
namespace QelPet {
enum class RAtkSk : int;
}

// What one object does to another, as in SendAttackMessage({.damage = 40, .receiver = other}).
struct Hit {
  int damage = 0;                // below 1 it heals
  int receiver = 0, sender = 0;  // unique ids
  int antiArmor = 0;             // of the receiver's armour, what does not count
  QelPet::RAtkSk kind{};         // an ordinary attack
  std::string source{};          // of other kinds the skill or buff
  float delay = 0;               // seconds
};

class MessageRouter : public Component {
 public:
  static inline bool cEnableCached = true;  // off: each message is a new one

  static Ref<MessageRouter> instance();  // logs when the scene has none

  void SendMessage(QELMessageID message, int receiver, int sender, float delay);
  void SendNpcMessage(QELMessageID message, int receiver, int sender, float delay);
  void SendSetStateMessage(QELStateID state, int receiver, int sender, float delay);
  void SendNpcSetStateMessage(QELStateID state, int receiver, int sender, float delay);
  // Not sent yet.
  std::shared_ptr<AttackMsg> CreateAttackMsg(const Hit& hit);
  void SendAttackMessage(const Hit& hit);
  void SendSeckillMessage(const Hit& hit);        // kills at once
  void SendPetRealAttackMessage(const Hit& hit);  // armour does not count
  void SendShockBackMessage(float x, float y, float z, int receiver, int sender, float delay);
  void SendReplayChangedTargetMessage(int target, int receiver, int sender, float x, float z,
                                      float delay);
  void SendReplayDestroyMessage(int receiver, int sender, float delay);

  void RouteMessage(const std::shared_ptr<QELMessage>& message);
  void RemoveDelayedMessage(int sender);
  void Clear();  // the delayed ones
  void ClearCachedMessages();
  void ShowCachedMessages();

  void onWake() override;
  void onStep() override;

 private:
  void Send(QELMessageID message, int receiver, int sender, float delay, bool isNpc);
  void SendState(QELStateID state, int receiver, int sender, float delay, bool isNpc);
  void ChangeState(QELObject& receiver, const SetStateMsg& order);
  void RouteMessageHelper(QELObject* receiver, const std::shared_ptr<QELMessage>& message);
  void StoreDelayedMessage(const std::shared_ptr<QELMessage>& message);
  void ProcessDelayedMessage();
  void RecycleMessage(const std::shared_ptr<QELMessage>& message);
  template <class T>
  std::shared_ptr<T> GetMessage();  // from its pool, or a new one

  std::vector<std::shared_ptr<QELMessage>> mDelayedMsgList;
  Dictionary<const Type*, std::vector<std::shared_ptr<QELMessage>>> mCachedDict;  // pools
  Dictionary<const Type*, int> mAllocatedCnts;  // made because their pool was empty
  DESCRIBED(MessageRouter)
};
