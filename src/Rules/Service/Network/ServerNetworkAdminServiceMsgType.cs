namespace Drossmere.Rules.Service;

/// <summary>Requests that only those who run the server may make. The game knows their numbers and sends none.</summary>
public enum ServerNetworkAdminServiceMsgType : ushort
{
    AdminRPC0 = 13126,
    AdminRPC1 = 62343,
    AdminRPC2 = 62151,
}
