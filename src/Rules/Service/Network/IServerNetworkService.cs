/*
 * Each call becomes a message in ServerNetworkServiceProxy, which finds the code under the
 * method's name in ServerNetworkServiceMsgType and writes the arguments after it. A method
 * therefore returns nothing and needs an entry of the same name there; without a connection
 * NetworkCore drops the message.
 */
using Drossmere.Rules.Data;

namespace Drossmere.Rules.Service;

/// <summary>What can be asked of the account server. Answers arrive as events of <see cref="ClientNetworkService"/>.</summary>
public interface IServerNetworkService
{
    void CreateAccount(AccountArgs args);

    void Login(AccountArgs args);

    void Logout();

    void Reconnect(ReconnectArgs args);

    void GetServerVersion();

    void SetUsername(string username);

    void SetUserIcon(string icon);

    void SetPlayerLevel(int level);

    void SetDeviceToken(string deviceToken);

    void SetPlatformInfo(PlatformInfo info);

    void GetAccountData();

    void GetGameStateData();

    void GetMailboxData();

    void GetSocialData();

    void ReadMail(int mailID);

    void ClaimMailReward(int mailID);

    void GetLadderRank();

    void GetNoticeboard();

    void RedeemGift(string code);

    void SendServiceMail(ServiceMailMessage mail);

    void GetPopup();
}
