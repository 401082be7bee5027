// The form of every body that goes to and from the game: JSON text, compressed, then scrambled with
// its own digest and one more byte, both of which travel inside.
#pragma once

namespace bodies {

// The same text always gives the same body, so that the digests of published tables hold.
std::string pack(std::string_view text);
// Throws CodecError when the body is none, or its text is longer.
std::string unpack(std::string_view body, std::size_t longest);

}  // namespace bodies
