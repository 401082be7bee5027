/*
 * Declares RefSocket as a standalone type, not derived from ASocket.
 */
#pragma once

struct RefSocket {
  DESCRIBED(RefSocket)
};
