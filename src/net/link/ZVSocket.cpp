/*
 * Runs the link from Update, which the owner must call again and again: it takes news from the TCP
 * socket, lets the status act, and hands errors and commands to the observers. Bytes collect in
 * received_ until CutFrames can take whole commands from them, which ZVReflector then reads. Close
 * ends it all, and a closed socket ignores further updates.
 */
#include "net/link/ZVSocket.h"

#include "net/link/ZVBitConverter.h"
#include "net/link/ZVLog.h"
#include "net/link/ZVReflector.h"

namespace ZVChat {

DESCRIBE(ZVSocket, ASocket) {}

namespace {

// The last one of the newer kind, else the last one of the older.
std::string chooseAddress(const std::vector<HostAddress>& addresses) {
  const HostAddress* chosen = nullptr;
  for (const HostAddress& address : addresses) {
    // IPv4 a, IPv6 b, IPv4 c gives b; with IPv4 alone the last one wins. An empty list gives an
    // empty text.
    if (!chosen || address.ipv6 || !chosen->ipv6) chosen = &address;
  }
  return chosen ? chosen->text : "";
}

std::string textOf(const SocketError& error) {
  return fmt::format("Msg={},Ncode={},Scode={}, func={}", error.message, error.code, error.name,
                     error.place);
}

}  // namespace

bool ZVSocket::IsConnected() const {
  return mStatus != SK_STATUS::disconnected && mStatus != SK_STATUS::closed && socket_.connected();
}

void ZVSocket::ConnectAsync(const std::string& ip, int port) {
  socket_.connect(ip, port, chooseAddress);
}

void ZVSocket::SendMessageAsync(const ZVMessage& command) {
  CheckMessageTypeName(command);
  // Serialize throws when the id belongs to another class, and then nothing is sent.
  socket_.send(ZVReflector::Instance()->Serialize(command));
}

void ZVSocket::Update() {
  if (mStatus == SK_STATUS::closed) return;
  ClearUnusedListeners();
  // Comes before DoStatus, so a new connection counts in the same update.
  TakeNews();
  DoStatus();
  DeliverError();
  // Asked only now, because an observer may have closed the socket while hearing of an error.
  if (IsConnected()) DeliverCommands();
}

void ZVSocket::TakeNews() {
  // The flag lets this happen once, so later updates do not overwrite a status set since then.
  if (!wasConnected_ && socket_.connected()) {
    wasConnected_ = true;
    mStatus = SK_STATUS::connected;
  }
  while (const std::optional<SocketError> error = socket_.nextError()) QueueError(*error);
  if (!peerHasGone_ && socket_.peerClosed()) {
    peerHasGone_ = true;
    ZVLog::Instance()->appendErr("Received none, Socket closed!" + enumText(mStatus));
  }
}

void ZVSocket::QueueError(const SocketError& error) {
  ZVLog::Instance()->appendErr(textOf(error));
  mErrors.push_back(error);
}

void ZVSocket::DeliverError() {
  if (mErrors.empty()) return;
  // Copied and removed before the delivery, since an observer may call Close, which empties the
  // queue. One error goes out per update.
  const SocketError oldest = mErrors.front();
  mErrors.pop_front();
  Deliver([&](const RefListener& observer) {
    observer.sendException(oldest, this);
    return true;
  });
  ZVLog::Instance()->appendErr(textOf(oldest));
}

void ZVSocket::DeliverCommands() {
  received_ += socket_.receive();
  std::optional<int> wrongLength;
  for (const std::string& frame : CutFrames(wrongLength)) {
    guarded("reading a command of the game server", [&] {
      int size = 0;
      const std::shared_ptr<ZVMessage> command =
          ZVReflector::Instance()->Deserialize(frame, 0, size);
      Deliver([&](const RefListener& observer) { return observer.sendRecv(command, this); });
    });
  }
  // Commands ahead of the wrong length have been delivered by now. Behind it no start of a command
  // can be found.
  if (!wrongLength) return;
  Log::error("The game server sent a command of {} bytes: that link is given up", *wrongLength);
  Close();
}

// Whole commands leave the stream before any is delivered: an observer may close this socket.
std::vector<std::string> ZVSocket::CutFrames(std::optional<int>& wrongLength) {
  std::vector<std::string> frames;
  std::size_t place = 0;
  while (received_.size() - place >= 4) {
    int size = 0;
    const int length =
        ZVBitConverter::Instance()->deserializeInt32(received_, static_cast<int>(place), size);
    // The shortest command is a length and an id, 4 + 2 bytes. Without this check a length of 0
    // would keep the loop at the same place forever.
    if (length < cShortestFrame || length > cLongestFrame) {
      wrongLength = length;
      break;
    }
    // An incomplete command waits for more bytes: of 25 bytes with commands of 10 and 12, the last
    // 3 stay.
    if (received_.size() - place < static_cast<std::size_t>(length)) break;
    frames.push_back(received_.substr(place, length));
    place += length;
  }
  received_.erase(0, place);
  return frames;
}

void ZVSocket::Close() {
  ClearObservers();
  socket_.close();
  mErrors.clear();
  received_.clear();
  mStatus = SK_STATUS::closed;
  ZVLog::Instance()->appendLog("Close socket!" + enumText(mStatus));
}

}  // namespace ZVChat
