/*
 * Carries messages between scene objects, which are addressed by id. A send method takes a message
 * from a pool, fills it in and routes it. Routing finds the receiver, then drops the message,
 * stores it until its step has come, or hands it to the receiver's state machine at once. Each
 * fixed step routes the stored messages that are due, through the same path. After delivery a
 * message goes back to its pool, so receivers must not keep the pointer.
 */
#include "game/objects/MessageRouter.h"

#include "battle/defences/TrapTime.h"
#include "battle/units/AttackMsg.h"
#include "battle/units/Tauren.h"
#include "battle_session/replay/ReplayChangedTargetMsg.h"
#include "core/logs/ZVGdb.h"
#include "engine/time/Clock.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

DESCRIBE(MessageRouter, Component) { STATICS(cEnableCached); }

namespace {

// A delay ends on the first fixed step at or after it.
std::int64_t due(float delay) {
  if (delay <= 0) return Clock::step();
  constexpr double tolerance = 1e-4;  // 0.5 s are 25 steps, whatever the digits of a float say
  // Time is counted in whole steps. At 0.02 s a step, 0.03 s is 1.5 and ends on the second. A
  // quotient such as 25.0000004 would round up to 26 without the tolerance. The least is 1, so a
  // tiny positive delay still waits for the next step.
  return Clock::step() +
         std::max<std::int64_t>(num::toInt64(std::ceil(delay / Clock::stepTime() - tolerance)), 1);
}

// Pooled messages have been used before, so these four are set for each sending. deliveryTime is
// the number of a step, not seconds.
template <class T>
void address(T& message, int receiver, int sender, float delay, bool isNpc = false) {
  message.receiver = receiver;
  message.sender = sender;
  message.deliveryTime = due(delay);
  message.isNpc = isNpc;
}

// Who is destroyed hears nothing more. But a beast that is about to rise may die for good.
bool hears(const QELObject& receiver, const QELMessage& message) {
  // Asked when a message is sent and again when a delayed one falls due, so a receiver that is
  // destroyed in between no longer gets it.
  if (receiver.State() != STATE_Destroy || fastCast<const TrapTime>(&receiver)) return true;
  const auto* beast = fastCast<const Tauren>(&receiver);
  return message.messageID == MSG_ReplayDestroy && beast && beast->rises();
}

}  // namespace

Ref<MessageRouter> MessageRouter::instance() {
  if (!*live<MessageRouter>) ZVTools::ZVGdb::E("No MessageRouter in scene!!!");
  return *live<MessageRouter>;
}

void MessageRouter::onWake() { *live<MessageRouter> = this; }

void MessageRouter::onStep() { ProcessDelayedMessage(); }

// The id must not be MSG_RESERVED_SetState: RouteMessageHelper casts such a message to
// SetStateMsg, and this one is a plain QELMessage. SendState is the way to change a state.
void MessageRouter::Send(QELMessageID id, int receiver, int sender, float delay, bool isNpc) {
  const auto message = GetMessage<QELMessage>();
  address(*message, receiver, sender, delay, isNpc);
  message->messageID = id;
  RouteMessage(message);
}

void MessageRouter::SendMessage(QELMessageID message, int receiver, int sender, float delay) {
  Send(message, receiver, sender, delay, false);
}

void MessageRouter::SendNpcMessage(QELMessageID message, int receiver, int sender, float delay) {
  Send(message, receiver, sender, delay, true);
}

void MessageRouter::SendState(QELStateID state, int receiver, int sender, float delay, bool isNpc) {
  const auto message = GetMessage<SetStateMsg>();
  address(*message, receiver, sender, delay, isNpc);
  message->stateID = state;
  RouteMessage(message);
}

void MessageRouter::SendSetStateMessage(QELStateID state, int receiver, int sender, float delay) {
  SendState(state, receiver, sender, delay, false);
}

void MessageRouter::SendNpcSetStateMessage(QELStateID state, int receiver, int sender,
                                           float delay) {
  SendState(state, receiver, sender, delay, true);
}

// Fills the message but does not send it: the caller may still change it and then has to route it.
std::shared_ptr<AttackMsg> MessageRouter::CreateAttackMsg(const Hit& hit) {
  const auto message = GetMessage<AttackMsg>();
  address(*message, hit.receiver, hit.sender, hit.delay);
  message->damage = hit.damage;
  message->antiArmor = hit.antiArmor;
  message->isSeckill = false;
  message->SetArgs(hit.kind, hit.source);
  return message;
}

void MessageRouter::SendAttackMessage(const Hit& hit) { RouteMessage(CreateAttackMsg(hit)); }

void MessageRouter::SendSeckillMessage(const Hit& hit) {
  const auto message = CreateAttackMsg(hit);
  // Must be set before routing. Without a delay the receiver handles the message inside
  // RouteMessage, and it is back in the pool when that returns.
  message->isSeckill = true;
  RouteMessage(message);
}

void MessageRouter::SendPetRealAttackMessage(const Hit& hit) {
  const auto message = CreateAttackMsg(hit);
  message->isRealDamage = true;
  RouteMessage(message);
}

void MessageRouter::SendShockBackMessage(float x, float y, float z, int receiver, int sender,
                                         float delay) {
  const auto message = GetMessage<ShockBackMsg>();
  address(*message, receiver, sender, delay);
  message->shockCenter = {x, y, z};
  RouteMessage(message);
}

void MessageRouter::SendReplayChangedTargetMessage(int target, int receiver, int sender, float x,
                                                   float z, float delay) {
  const auto message = GetMessage<ReplayChangedTargetMsg>();
  address(*message, receiver, sender, delay);
  message->targetUid = target;
  message->x = x;
  message->z = z;
  RouteMessage(message);
}

void MessageRouter::SendReplayDestroyMessage(int receiver, int sender, float delay) {
  const auto message = GetMessage<ReplayDestroyMsg>();
  address(*message, receiver, sender, delay);
  RouteMessage(message);
}

void MessageRouter::RouteMessage(const std::shared_ptr<QELMessage>& message) {
  const Ref<QELObject> receiver =
      QELCamera::ActiveScene()->GetObjectFromID(message->receiver, message->isNpc);
  if (receiver) {
    RouteMessageHelper(receiver, message);
  } else {
    RecycleMessage(message);
  }
}

void MessageRouter::RouteMessageHelper(QELObject* receiver,
                                       const std::shared_ptr<QELMessage>& message) {
  if (!hears(*receiver, *message)) {
    RecycleMessage(message);
    return;
  }
  if (message->deliveryTime > Clock::step()) {
    StoreDelayedMessage(message);
    // Not recycled here, because the list now holds the message.
    return;
  }
  switch (message->messageID) {
    case MSG_RESERVED_SetState:
      ChangeState(*receiver, static_cast<const SetStateMsg&>(*message));
      break;
    case MSG_ReplayChangedTarget:
      // The two replay messages go to a fixed state's handler, whatever state the receiver is in.
      receiver->ProcessStateMachine(STATE_ReplayChangedTarget, message.get());
      break;
    case MSG_ReplayDestroy:
      receiver->ProcessStateMachine(STATE_ReplayDestroy, message.get());
      break;
    default:
      // The present state is asked first; what it does not handle goes on to the global one.
      if (!receiver->ProcessStateMachine(receiver->State(), message.get())) {
        receiver->ProcessStateMachine(STATE_Gobal, message.get());
      }
  }
  RecycleMessage(message);
}

void MessageRouter::ChangeState(QELObject& receiver, const SetStateMsg& order) {
  const QELStateID state = order.stateID;
  const bool dies = state == STATE_Destroy || state == STATE_ReplayDestroy;
  if (!dies && receiver.State() == STATE_SPRING_Update) return;  // it flies and hears nothing
  const auto step = GetMessage<QELMessage>();
  step->sender = order.sender;
  step->receiver = order.receiver;
  step->messageID = MSG_RESERVED_Exit;
  // Exit runs while the receiver still has its old state, Enter after it has the new one. Handlers
  // that read State() depend on this order.
  receiver.ProcessStateMachine(receiver.State(), step.get());
  // STATE_Weak gets its Enter but is not stored: a receiver in STATE_SPRING_Update aside, one that
  // is told to be weak keeps the state it had.
  if (state != STATE_Weak) receiver.State(state);
  step->messageID = MSG_RESERVED_Enter;
  receiver.ProcessStateMachine(state, step.get());
  RecycleMessage(step);
}

void MessageRouter::StoreDelayedMessage(const std::shared_ptr<QELMessage>& message) {
  mDelayedMsgList.push_back(message);
}

// Receivers may send, remove and clear delayed messages meanwhile, so those that have left the list
// keep an empty place until the end of the pass.
void MessageRouter::ProcessDelayedMessage() {
  // Goes by index and reads the size each time, since a receiver may append to the list and move
  // its storage. What is added on the way is due one step later at the earliest, so this pass
  // leaves it waiting.
  for (std::size_t i = 0; i < mDelayedMsgList.size(); ++i) {
    if (!mDelayedMsgList[i] || mDelayedMsgList[i]->deliveryTime > Clock::step()) continue;
    // The place is emptied before delivery, so that a Clear called by the receiver does not
    // recycle this message a second time.
    const auto message = std::exchange(mDelayedMsgList[i], nullptr);
    guarded("delivering a delayed message", [&] { RouteMessage(message); });
  }
  std::erase(mDelayedMsgList, nullptr);
}

void MessageRouter::RemoveDelayedMessage(int sender) {
  for (auto& message : mDelayedMsgList) {
    // Emptied and not erased, because this may run inside ProcessDelayedMessage, whose index must
    // stay valid. The next pass removes the place.
    if (message && message->sender == sender) message = nullptr;
  }
}

void MessageRouter::Clear() {
  for (auto& message : mDelayedMsgList) {
    if (message) RecycleMessage(std::exchange(message, nullptr));
  }
}

// Messages that are waiting or being delivered are not in the pools, so they live on and enter new
// pools later. The counts start again from 0.
void MessageRouter::ClearCachedMessages() {
  mAllocatedCnts.clear();
  mCachedDict.clear();
}

void MessageRouter::ShowCachedMessages() {
  for (const auto& [type, pool] : mCachedDict) {
    // cnt is the number of free messages in the pool; those still waiting for delivery are not in
    // it.
    ZVTools::ZVGdb::E(fmt::format("name={},cnt={},allocated={}", type->name, pool.size(),
                                  mAllocatedCnts.get(type)));
  }
}

template <class T>
std::shared_ptr<T> MessageRouter::GetMessage() {
  const Type* const type = &typeOf<T>();
  auto& pool = mCachedDict[type];
  // With the cache switched off each message is new and goes uncounted.
  if (pool.empty() || !cEnableCached) {
    if (cEnableCached) ++mAllocatedCnts[type];
    const auto made = std::make_shared<T>();
    made->pool = type;
    return made;
  }
  // The cast holds because RecycleMessage files a message under the type that was noted when it
  // was made.
  const auto message = std::static_pointer_cast<T>(pool.back());
  pool.pop_back();
  return message;
}

// To be called once for each use: the same message twice in the pool would be handed to two
// senders at a time. With the cache off it is simply released with its last reference.
void MessageRouter::RecycleMessage(const std::shared_ptr<QELMessage>& message) {
  if (!cEnableCached) return;
  message->ClearArgs();
  mCachedDict[message->pool].push_back(message);
}
