// The one address through which the game plays: packed requests in, packed replies out.
#include <httplib.h>

#include <deque>

#include "backend/BodyCodec.h"
#include "backend/Gate.h"
#include "backend/Operations.h"
#include "backend/Peers.h"
#include "engine/store/Codecs.h"

namespace {

// A game that missed a reply sends the same bytes again. They get the reply that they had: nothing
// is spent twice. Replies to mere questions are not kept: the same bytes may ask anew later on. So
// may those of long ago: games avoid the bytes of their last 32 requests, whatever these asked.
class Replies {
 public:
  explicit Replies(const Server& server) : server_(server) {}

  const std::string* find(const std::string& player, const std::string& digest) const {
    const auto game = last_.find(player);
    if (game == last_.end()) return nullptr;
    const auto known = std::ranges::find(game->second, digest, &Known::first);
    return known == game->second.end() || known->second.empty() ? nullptr : &known->second;
  }
  // Each request takes a place, also one without a reply to keep.
  void add(const std::string& player, const std::string& digest, std::string reply) {
    constexpr std::size_t remembered = 24;
    if (!last_.contains(player)) {
      std::erase_if(last_, [&](const auto& one) {
        return !one.first.empty() && !server_.isPlaying(one.first);
      });
    }
    std::deque<Known>& game = last_[player];
    if (game.size() == remembered) game.pop_front();
    game.emplace_back(digest, std::move(reply));
  }

 private:
  using Known = std::pair<std::string, std::string>;  // a request's digest, and its reply
  const Server& server_;
  std::map<std::string, std::deque<Known>> last_;  // by player; those without a session share one
};

}  // namespace

void serveOperations(httplib::Server& web, Server& server) {
  const auto replies = std::make_shared<Replies>(server);
  web.Post("/run.php", [&server, replies](const httplib::Request& request,
                                          httplib::Response& reply) {
    const std::string digest = codec::md5(request.body);
    std::string fresh;
    try {
      const json asked = gate::parsePacked(request.body);
      const std::lock_guard lock(server.mutex);
      const std::string session = asked.is_object() ? Call(server, asked).text("u") : "";
      const std::string player = server.playerWith(session);
      const std::string* packed = replies->find(player, digest);
      if (!packed) {
        const int before = server.players.saved();
        fresh = bodies::pack(answer(server, asked).dump());
        // Games may log in with the same bytes: Server::logIn knows whether that is a new session.
        const bool login =
            asked.is_object() && asked.value("api_name", json()) == "api.loginDevice";
        const bool changed = server.players.saved() != before;
        replies->add(player, digest, login || !changed ? "" : fresh);
        packed = &fresh;
      }
      reply.set_content(*packed, "application/octet-stream");
    } catch (const gate::TooMuch& much) {
      Log::warning("a request of {} bytes is refused: {}", request.body.size(), much.what());
      const json refused = {{"code", -1}, {"error", much.what()}};
      reply.set_content(bodies::pack(refused.dump()), "application/octet-stream");
    } catch (const CodecError& error) {
      Log::warning("a request of {} bytes cannot be read: {}", request.body.size(), error.what());
      reply.status = 400;
    }
  });
}
