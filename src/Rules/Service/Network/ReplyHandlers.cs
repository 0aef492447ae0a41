using Drossmere.Core;

namespace Drossmere.Rules.Service;

/// <summary>Lets messages raise the events of a service.</summary>
public static class ReplyHandlers
{
    /// <summary>
    /// Enters a handler for each code, which reads the arguments and raises the event of the same name. Codes that somebody
    /// else reads already stay with him.
    /// </summary>
    public static void Register<TCode>(NetworkMessageHandlers handlers, object service) where TCode : struct, Enum
    {
        foreach (var code in Enum.GetValues<TCode>())
        {
            var (number, raise) = (Convert.ToUInt16(code, null), service.GetType().GetMethod($"Raise{code}Event")!);
            if (handlers.GetHandler(number) == null)
            {
                var parameters = raise.GetParameters();
                handlers.RegisterHandler(number, message => raise.Invoke(service, CallFormat.Read(message, parameters)));
            }
        }
    }
}
