/*
 * Builds a package and a changed copy under the temp folder, publishes an update from the two, and
 * prints the command that starts a game on that package. The web server has to run before
 * PatchMaker.Publish, which needs its address. The settings come last, since they also need the
 * port of the optional game server. Both servers live until the wait at the end is over.
 */
using System.Globalization;
using Drossmere.Content;
using Drossmere.Rules.Data;
using Drossmere.Tools.Server;
using Newtonsoft.Json;

const string key = "tryitou";
const string help = """
    Offers an update to a game on this machine, until Enter is pressed.

      dotnet run --project tools/Server -- "A Roof with Holes=A Roof without Holes" [options]

    --slow KB     so many kilobytes a second
    --drip MS     after the first kilobyte one byte in so many milliseconds
    --damage N    one bit of the N-th byte is another
    --port 5080   where it listens
    --test        only for games that follow the test channel
    --version 1   a game server too, at which players log in; a game of another version is asked to update
    """;
// Exactly one equals sign is accepted: "A=B=C" gives three parts and shows the help.
if (args.Length == 0 || args[0].Split('=') is not [var words, var newWords])
{
    Console.Error.WriteLine(help);
    return 2;
}

var work = Path.Combine(Path.GetTempPath(), "drossmere-server");
var (package, changed, web, data) = (Path.Combine(work, "package"), Path.Combine(work, "changed"), Path.Combine(work, "web"), Path.Combine(work, "data"));
if (Directory.Exists(web))
{
    Directory.Delete(web, recursive: true);
}

DataPackage.Write(package);
PatchMaker.Change(package, changed, words, newWords);
Directory.CreateDirectory(web);
using var server = new WebServer(web, Number("--port", 5080));
(server.Mischief.Speed, server.Mischief.Drips, server.Mischief.DamagesByte) = (Number("--slow", 0), Number("--drip", 0), Number("--damage", 0));
PatchMaker.Publish(package, changed, Path.Combine(web, "updates"), new Uri(server.Address, "updates/"), "1.0.0" + (args.Contains("--test") ? "_test" : ""));
using var players = args.Contains("--version") ? new GameServer(package, key) { Version = Number("--version", 1) } : null;
File.WriteAllText(Path.Combine(package, "settings.json"), JsonConvert.SerializeObject(new
{
    Developer = new { Code = "kv7704" },
    GameServer = new { Address = players == null ? "" : "127.0.0.1", Port = players?.Port ?? 0, Key = key },
    HotFix = new { patch_list_cdn_path = new[] { new Uri(server.Address, "updates/") } },
    Saves = new EncryptionSettings { Password = "a", PasswordSalt = "house to try", IvPassword = "b", IvSalt = "updates with" },
}));
Console.WriteLine($"dotnet run -c Release --project src/Desktop -- --package {package} --data {data}");
// ReadLine also returns at the end of the input, so with a closed input the program stops at once.
await Task.WhenAny(Task.Run(Console.ReadLine), server.Ended);
return 0;

// The index has to be above 0 because args[0] holds the words. An option that is missing or stands
// last gives the default; one followed by something other than a number throws.
int Number(string option, int otherwise) =>
    Array.IndexOf(args, option) is > 0 and var at && at + 1 < args.Length ? int.Parse(args[at + 1], CultureInfo.InvariantCulture) : otherwise;
