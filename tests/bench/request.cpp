// What it costs to turn a request of 2 KB into the body that is sent, and a reply back into values,
// each beside the compression alone.
#include "compare.h"
#include "core/json/RuntimeJSON.h"
#include "engine/store/Codecs.h"
#include "net/requests/SnsZlib.h"

// Builds a request with 25 buildings, then times a thousand rounds of encoding and compressing it,
// and a thousand of decompressing and decoding it again. The bare codec beside them works on the
// same text. The compressed request also serves as the reply, so both directions handle the same
// data.
int main() {
  ValueList buildings;
  for (int i = 1; i <= 25; ++i) {
    buildings.push_back(ValueMap{{"build_id", i},
                                 {"build_type", i % 20},
                                 {"position", 44 * i + i * i},
                                 {"level", i % 7},
                                 {"status", 1}});
  }
  const ValueMap request{{"api_name", "api.cmdsCall"}, {"uid", "1001"}, {"build_list", buildings}};
  const std::string text = VqJson::RuntimeJSON::jsonEncode(request);
  const std::string body = SnsZlib::Instance()->compressString(text);
  std::printf("%zu bytes of text, %zu of body\n", text.size(), body.size());

  const std::string stream = codec::compress(text);
  // Gathers the sizes of all results, so that the work has a visible use and cannot be optimised
  // away; the exit code depends on it.
  std::size_t sum = 0;
  // The returned lambda holds its own copy of the call, but what the call captured by reference
  // still lies in main().
  const auto thousand = [](auto call) {
    return [call] {
      for (int i = 0; i < 1000; ++i) call();
    };
  };
  bench::compare("1000 requests", thousand([&] {
                   const std::string made = VqJson::RuntimeJSON::jsonEncode(request);
                   sum += SnsZlib::Instance()->compressString(made).size();
                 }),
                 thousand([&] { sum += codec::compress(text).size(); }));
  bench::compare("1000 replies", thousand([&] {
                   const std::string read = SnsZlib::Instance()->decompressBytes(body);
                   sum += VqJson::RuntimeJSON::jsonDecode(read).map()->size();
                 }),
                 thousand([&] { sum += codec::decompress(stream).size(); }));
  return sum == 0;
}
