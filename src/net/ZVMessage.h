// The base of every command of the TCP link. Classes Ccmd and five digits go to the server, Scmd
// and five digits come from it; the digits are the command's id. All public fields of a command are
// on the wire, in the order of their names.
#pragma once

struct ZVMessage {
  std::int16_t protocol = -1;         // the id, set by the constructor of each command
  std::vector<unsigned char> buffer;  // the received bytes in which the command was found

  virtual ~ZVMessage() = default;
  DESCRIBED(ZVMessage)
};
