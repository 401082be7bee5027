/*
 * Describes ZVSocket with ASocket as its base, and defines its overrides and two private helpers
 * for delivery. Each body is NOT_BUILT() alone.
 */
#include "net/ZVSocket.h"

namespace ZVChat {

DESCRIBE(ZVSocket, ASocket) {}

bool ZVSocket::IsConnected() const { NOT_BUILT(); }

void ZVSocket::ConnectAsync(const std::string& /*ip*/, int /*port*/) { NOT_BUILT(); }

void ZVSocket::SendMessageAsync(const ZVMessage& /*command*/) { NOT_BUILT(); }

void ZVSocket::Update() { NOT_BUILT(); }

void ZVSocket::Close() { NOT_BUILT(); }

void ZVSocket::DeliverError() { NOT_BUILT(); }

void ZVSocket::DeliverCommands() { NOT_BUILT(); }

}  // namespace ZVChat
