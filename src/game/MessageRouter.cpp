#include "game/MessageRouter.h"

DESCRIBE(MessageRouter, Component) {}

Ref<MessageRouter> MessageRouter::instance() { NOT_BUILT(); }

void MessageRouter::SendMessage(QELMessageID /*message*/, int /*receiver*/, int /*sender*/,
                                float /*delay*/) {
  NOT_BUILT();
}

void MessageRouter::SendNpcMessage(QELMessageID /*message*/, int /*receiver*/, int /*sender*/,
                                   float /*delay*/) {
  NOT_BUILT();
}

void MessageRouter::SendSetStateMessage(QELStateID /*state*/, int /*receiver*/, int /*sender*/,
                                        float /*delay*/) {
  NOT_BUILT();
}

void MessageRouter::SendNpcSetStateMessage(QELStateID /*state*/, int /*receiver*/, int /*sender*/,
                                           float /*delay*/) {
  NOT_BUILT();
}

std::shared_ptr<AttackMsg> MessageRouter::CreateAttackMsg(int /*damage*/, int /*receiver*/,
                                                          int /*sender*/, float /*delay*/,
                                                          int /*antiArmor*/) {
  NOT_BUILT();
}

void MessageRouter::SendSeckillMessage(int /*damage*/, int /*receiver*/, int /*sender*/,
                                       float /*delay*/, int /*antiArmor*/) {
  NOT_BUILT();
}

void MessageRouter::SendAttackMessage(int /*damage*/, int /*receiver*/, int /*sender*/,
                                      float /*delay*/, int /*antiArmor*/) {
  NOT_BUILT();
}

void MessageRouter::SendAttackMessage(int /*damage*/, int /*receiver*/, int /*sender*/,
                                      float /*delay*/, int /*antiArmor*/, int /*attackKind*/,
                                      const std::string& /*buffID*/) {
  NOT_BUILT();
}

void MessageRouter::SendPetRealAttackMessage(int /*damage*/, int /*receiver*/, int /*sender*/,
                                             float /*delay*/, int /*antiArmor*/, int /*attackKind*/,
                                             const std::string& /*buffID*/) {
  NOT_BUILT();
}

void MessageRouter::SendShockBackMessage(float /*x*/, float /*y*/, float /*z*/, int /*receiver*/,
                                         int /*sender*/, float /*delay*/) {
  NOT_BUILT();
}

void MessageRouter::SendReplayChangedTargetMessage(int /*target*/, int /*receiver*/, int /*sender*/,
                                                   float /*x*/, float /*z*/, float /*delay*/) {
  NOT_BUILT();
}

void MessageRouter::SendReplayDestroyMessage(int /*receiver*/, int /*sender*/, float /*delay*/) {
  NOT_BUILT();
}

void MessageRouter::RouteMessage(const std::shared_ptr<QELMessage>& /*message*/) { NOT_BUILT(); }

void MessageRouter::RemoveDelayedMessage(int /*sender*/) { NOT_BUILT(); }

void MessageRouter::Clear() { NOT_BUILT(); }

void MessageRouter::ClearCachedMessages() { NOT_BUILT(); }

void MessageRouter::ShowCachedMessages() { NOT_BUILT(); }

void MessageRouter::onWake() { NOT_BUILT(); }

void MessageRouter::onStep() { NOT_BUILT(); }

void MessageRouter::RouteMessageHelper(QELObject* /*receiver*/,
                                       const std::shared_ptr<QELMessage>& /*message*/) {
  NOT_BUILT();
}

void MessageRouter::StoreDelayedMessage(const std::shared_ptr<QELMessage>& /*message*/) {
  NOT_BUILT();
}

void MessageRouter::ProcessDelayedMessage() { NOT_BUILT(); }

void MessageRouter::RecycleMessage(const std::shared_ptr<QELMessage>& /*message*/) { NOT_BUILT(); }

bool& MessageRouter::cEnableCached() { NOT_BUILT(); }
