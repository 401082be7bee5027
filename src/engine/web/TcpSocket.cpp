#include "engine/web/TcpSocket.h"

struct TcpSocket::Link {};

TcpSocket::TcpSocket() { NOT_BUILT(); }
TcpSocket::~TcpSocket() = default;
void TcpSocket::lookup(const std::string&, Found) { NOT_BUILT(); }
void TcpSocket::connect(const std::string&, int) { NOT_BUILT(); }
bool TcpSocket::connected() const { NOT_BUILT(); }
bool TcpSocket::peerClosed() const { NOT_BUILT(); }
bool TcpSocket::check() { NOT_BUILT(); }
void TcpSocket::send(std::string) { NOT_BUILT(); }
std::string TcpSocket::receive() { NOT_BUILT(); }
std::optional<SocketError> TcpSocket::nextError() { NOT_BUILT(); }
void TcpSocket::close() { NOT_BUILT(); }
