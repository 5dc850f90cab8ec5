/*
 * Plays the visuals of relic effects from a queue. Enqueue adds a request and starts Play unless
 * it is running already; Play shows one request after another until the queue is empty. The flag
 * isPlaying keeps a second Play from showing visuals beside the first.
 */
namespace Playtest;

/// <summary>Lets relics show what they do, one after another, at the player's head or body.</summary>
internal sealed class RelicEffectVisualQueueManager : Component
{
    private const float Pause = 0.1f;

    private readonly Queue<VisualRequest> requests = [];
    private bool isPlaying;

    /// <summary>What is seen of an effect, by its class.</summary>
    public required Dictionary<Type, Template> Effects { get; init; }

    public void Enqueue(BaseRelicEffect relic, Player player, eEffectAnchorType anchorType, float duration)
    {
        if (anchorType == eEffectAnchorType.None) return;
        requests.Enqueue(new(relic, player, anchorType, duration));
        if (!isPlaying) Start(Play());
    }

    private Steps Play()
    {
        isPlaying = true;
        while (requests.TryDequeue(out var request))
        {
            var (relic, player, anchorType, duration) = request;
            // Found when the request's turn comes, so the visual appears where the player is by
            // then.
            var place = anchorType == eEffectAnchorType.Body ? player.Object.Position + Vector2.UnitY : player.HeadPosition;
            if (Effects.TryGetValue(relic.GetType(), out var effect)) Pools.Show(effect, place, duration);
            // An effect without a template shows nothing but still takes its time: a duration of
            // 0.8 holds the queue for 0.9 seconds.
            yield return Wait.Seconds(duration + Pause);
        }
        isPlaying = false;
    }

    private sealed record VisualRequest(BaseRelicEffect Relic, Player Player, eEffectAnchorType AnchorType, float Duration);
}
