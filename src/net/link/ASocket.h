// A socket of the TCP link and its observers. Everything happens in Update, on the main thread.
#pragma once

#include "net/link/RefDefs.h"

namespace ZVChat {

enum class SK_STATUS : int { idle = 0, connected = 1, disconnected = 2, closed = 3, error = 4 };

struct RefListener {
  Owner recvObj;  // whose observer it is
  RefDefs::DlgConnected dlgConnect;
  RefDefs::chatReceivedArguments dlgRecv;
  RefDefs::chatException dlgExp;
  bool IsRemoved = false;

  bool sendConnect(ASocket* socket) const { return dlgConnect(socket); }
  bool sendRecv(const std::shared_ptr<ZVMessage>& command, ASocket* socket) const {
    return dlgRecv(command, socket);
  }
  void sendException(const SocketError& error, ASocket* socket) const { dlgExp(error, socket); }
};

class ASocket {
 public:
  virtual ~ASocket() = default;
  virtual bool IsConnected() const { return false; }
  virtual void ConnectAsync(const std::string& ip, int port) = 0;
  virtual void SendMessageAsync(const ZVMessage& command) = 0;
  virtual void Update() = 0;
  virtual void Close() = 0;

  // One observer for each key; it leaves the list at the next Update.
  bool AttachObserver(const Owner& key, const RefDefs::DlgConnected& onConnected,
                      const RefDefs::chatReceivedArguments& onReceived,
                      const RefDefs::chatException& onException, bool atFront = false);
  bool DetachObserver(const Owner& key);

 protected:
  std::shared_ptr<RefListener> GetListener(const Owner& key) const;
  void ClearObservers();
  void ClearUnusedListeners();
  void DoStatus();  // tells the observers once that the link stands
  // In their order, until one keeps it from those behind. They may come and go meanwhile.
  void Deliver(const std::function<bool(const RefListener& observer)>& event) const;
  static void CheckMessageTypeName(const ZVMessage& command);

  SK_STATUS mStatus = SK_STATUS::idle;
  std::vector<std::shared_ptr<RefListener>> mObservers;
  DESCRIBED(ASocket)
};

}  // namespace ZVChat
