/*
 * Turns events into JSON, puts them in the store, and posts them one at a time from a background
 * job. SendStandardEvent fills the store, OnUpdate keeps the time and collects finished posts, and
 * SendNext starts the next one. The queue is a copy of what the store held when a round began, and
 * its head is the record being sent. A record that fails leaves the queue but not the store, so a
 * later round sends it again.
 */
using System.Net;
using System.Text;
using Drossmere.Core;
using Newtonsoft.Json;

namespace Drossmere.Rules.Platform;

/// <summary>
/// Sends statistics to the service that the program's settings name, one record after another. Each waits on the disk until
/// the service has accepted it. Without a service nothing is kept and nothing sent.
/// </summary>
public sealed class VorrelStatisticManager : Component
{
    private const string Success_Code = "0";

    /// <summary>
    /// One limit for sending the record and reading the answer together.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    private readonly StatisticSettings settings = Settings.Get<StatisticSettings>("Statistics");
    private readonly Queue<(EventType Kind, long Id, string Record)> pending = new();
    /// <summary>
    /// Null until the first event is sent with an address set; OnUpdate does nothing before that.
    /// </summary>
    private StatisticStore? store;
    /// <summary>
    /// Stays set from the start of a post until OnUpdate has dealt with its result, which keeps a
    /// second post from starting.
    /// </summary>
    private Task<bool>? sending;
    private double timer;

    public static VorrelStatisticManager? Instance => App.Current.Scenes.Single<VorrelStatisticManager>();

    /// <summary>Seconds from one attempt to the next.</summary>
    public float duration { get; init; } = 120;

    /// <summary>So many kinds of records are sent without waiting for the time.</summary>
    public int storeDataAmount { get; init; } = 10;

    public void SendBasicEvent(BaseEventParam data) => SendStandardEvent(EventType.BasicEvent, data);

    public void SendUserEvent(UserEventParam data) => SendStandardEvent(EventType.UserEvent, data);

    public void SendAdEvent(AdEventParam data) => SendStandardEvent(EventType.AdEvent, data);

    protected override void OnUpdate()
    {
        if (store == null)
        {
            return;
        }

        timer += Clock.FrameTime;
        if (timer >= duration)
        {
            timer = 0;
            // Does nothing while a post is still under way; the timer starts again all the same.
            SendNext(fillsQueue: true);
        }

        if (sending is { IsCompleted: true })
        {
            // SendNext only peeks, so the head of the queue is still the record that this task has
            // sent.
            var (kind, id, _) = pending.Dequeue();
            // Result is read only after success, since on a failed or cancelled task it would
            // throw.
            if (sending is { IsCompletedSuccessfully: true, Result: true })
            {
                store.Remove(kind, id);
            }

            sending = null;
            // Goes on with the rest of the round but begins no new one. Filling the queue here
            // would send refused records again at once, without the pause.
            SendNext(fillsQueue: false);
        }
    }

    private void SendStandardEvent(EventType kind, BasicEventParam data)
    {
        if (settings.Address.Length == 0)
        {
            return;
        }

        // Each start has something to tell, once the player's files are its own.
        store ??= StatisticStore.Load(Path.Combine(App.Current.Folders.Data, "Event.bin"), settings.Key);
        (data.GameId, data.DeviceId) = (settings.GameId, DeviceId.Instance.PublicName);
        // Serialized only now that both ids are filled in, and on the disk before any attempt to
        // send it.
        store.Add(kind, JsonConvert.SerializeObject(data));
        if (store.Kinds > storeDataAmount)
        {
            SendNext(fillsQueue: true);
        }
    }

    private void SendNext(bool fillsQueue)
    {
        if (sending != null)
        {
            return;
        }

        if (pending.Count == 0 && fillsQueue)
        {
            // The store is not null here: both callers that ask to fill the queue have made sure
            // of it.
            foreach (var record in store!.Waiting)
            {
                pending.Enqueue(record);
            }
        }

        if (pending.TryPeek(out var next))
        {
            // The name of the kind goes straight behind the address, as in AdEvent/, so the
            // setting has to bring its own slash before it.
            var (web, address) = (App.Current.Get<Web>(), $"{settings.Address}{next.Kind}/");
            sending = App.Current.Background.Start(JobKind.Long, this, ending => Post(web, address, next.Record, ending));
        }
    }

    /// <summary>Whether the service has accepted it.</summary>
    private static bool Post(Web web, string address, string record, CancellationToken ending)
    {
        // Cancelled by whichever comes first, the end of the job or the 30 seconds.
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(ending);
        patience.CancelAfter(Patience);
        try
        {
            using var request = new HttpRequestMessage(HttpMethod.Post, address) { Content = new StringContent(record, Encoding.UTF8, "application/json") };
            using var answer = web.Send(request, patience.Token);
            using var body = new StreamReader(answer.Content.ReadAsStream(patience.Token));
            // Both must hold: status 200 and a body of exactly "0". Even a line break behind the 0
            // counts as a refusal.
            return answer.StatusCode == HttpStatusCode.OK && body.ReadToEnd() == Success_Code;
        }
        catch (Exception problem) when (problem is HttpRequestException or IOException or OperationCanceledException or UriFormatException or InvalidOperationException or NotSupportedException)
        {
            // A timeout, a broken connection and a malformed address all count as not accepted, so
            // the record stays in the store.
            Log.Trace($"HttpPostFailed : {problem.Message}");
            return false;
        }
    }
}
