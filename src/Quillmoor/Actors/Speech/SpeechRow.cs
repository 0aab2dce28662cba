using System.Runtime.InteropServices;

namespace Quillmoor;

/// <summary>
/// Stands the words over the heads of a floor side by side: each as near to its speaker as the others allow, and clear of the buttons that
/// float there.
/// </summary>
public sealed class SpeechRow
{
    private const int Gap = 6;

    /// <summary>From the left to the right.</summary>
    private readonly List<Place> places = [];

    private struct Place
    {
        public HeadEventUIBase Item;

        /// <summary>Null for a button, which stays where it is.</summary>
        public SpeechBubble? Bubble;

        /// <summary>Sorts the row.</summary>
        public float Rank;

        /// <summary>The middle that it would choose if it were alone.</summary>
        public float Favourite;

        /// <summary>How far its middle may go to either side; in the end as far as the others leave room.</summary>
        public float Least, Most;

        public float FromLeft, FromRight;

        /// <summary>Who has pushed it to the right; -1 for the wall.</summary>
        public int PushedBy;
    }

    /// <summary>One frame's step towards the best places. Who finds no room waits; where an answer needs it, somebody else falls silent.</summary>
    public void Arrange(List<HeadEvent> floor)
    {
        if (!floor.Exists(group => WordsOf(group) is not null)) return;
        if (FindRoom(floor, newcomer: null, out SpeechBubble? loser))
        {
            foreach (HeadEvent group in floor)
                if (WordsOf(group) is { HasPlace: true } words) Move(words);
        }
        else
        {
            loser?.RemoveSelf();
        }

        foreach (HeadEvent group in floor)
            if (WordsOf(group) is { HasPlace: false } waiting && FindRoom(floor, waiting, out _)) Move(waiting);
    }

    private static SpeechBubble? WordsOf(HeadEvent group) => (group as InnHeadEvent)?.SpeechBubbleManager.SpeechBubble;

    private static bool Meet(HeadEventUIBase one, HeadEventUIBase other) =>
        MathF.Abs(one.Owner.LocalPosition.Y - other.Owner.LocalPosition.Y) < (one.UiHeight + other.UiHeight) / 2;

    /// <summary>From middle to middle; nothing for two that don't mind each other.</summary>
    private static float? Distance(in Place one, in Place other) =>
        (one.Bubble ?? other.Bubble) is not null && Meet(one.Item, other.Item) ? (one.Item.UiWidth + other.Item.UiWidth) / 2 + Gap : null;

    /// <summary>Words behind another sign over the same head take no room.</summary>
    private void Gather(List<HeadEvent> floor, SpeechBubble? newcomer)
    {
        places.Clear();
        foreach (HeadEvent group in floor)
            if (group is InnHeadEvent { CurrentShowingEvent: HeadEventUIBase button and not SpeechBubble }) Add(button);
        foreach (HeadEvent group in floor)
            if (group is InnHeadEvent { CurrentShowingEvent: SpeechBubble words } && (words.HasPlace || words == newcomer)) Add(words);
    }

    private void Add(HeadEventUIBase button)
    {
        float x = button.Owner.LocalPosition.X;
        Insert(new() { Item = button, Rank = x, Favourite = x, Least = x, Most = x });
    }

    private void Add(SpeechBubble words)
    {
        Place place = new()
        {
            Item = words,
            Bubble = words,
            Rank = words.Rank,
            Favourite = words.MiddleNear(words.Owner.LocalPosition.X),
            Least = words.MiddleNear(float.NegativeInfinity),
            Most = words.MiddleNear(float.PositiveInfinity),
        };

        // Between a button and the wall there may be no room.
        foreach (ref readonly Place button in CollectionsMarshal.AsSpan(places))
        {
            if (button.Bubble is not null || Distance(button, place) is not { } distance) continue;
            if (place.Rank >= button.Rank && button.Favourite + distance > place.Most) place.Rank = MathF.BitDecrement(button.Rank);
            else if (place.Rank < button.Rank && button.Favourite - distance < place.Least) place.Rank = button.Rank;
        }

        Insert(place);
    }

    /// <summary>Of two on one spot, the later stands on the right.</summary>
    private void Insert(in Place place)
    {
        int at = places.Count;
        while (at > 0 && places[at - 1].Rank > place.Rank) at--;
        places.Insert(at, place);
    }

    /// <summary>Narrows how far each may go to what leaves room for the others, and finds everybody's place if there is one for all.</summary>
    /// <param name="newcomer">Has no place yet.</param>
    /// <param name="loser">Where there isn't room for all, the one that has been read for longest of those in each other's way.</param>
    private bool FindRoom(List<HeadEvent> floor, SpeechBubble? newcomer, out SpeechBubble? loser)
    {
        Gather(floor, newcomer);
        Span<Place> row = CollectionsMarshal.AsSpan(places);
        loser = null;
        for (int i = 0; i < row.Length; i++)
        {
            row[i].PushedBy = -1;
            for (int k = 0; k < i; k++)
            {
                if (Distance(row[k], row[i]) is not { } distance || row[k].Least + distance <= row[i].Least) continue;
                row[i].Least = row[k].Least + distance;
                row[i].PushedBy = k;
            }

            if (row[i].Least <= row[i].Most) continue;
            for (int one = i; one >= 0; one = row[one].PushedBy) loser = Older(loser, row[one].Bubble);
            return false;
        }

        for (int i = row.Length - 1; i >= 0; i--)
            for (int k = i + 1; k < row.Length; k++)
                if (Distance(row[i], row[k]) is { } distance) row[i].Most = MathF.Min(row[i].Most, row[k].Most - distance);
        Settle();
        return true;
    }

    private static SpeechBubble? Older(SpeechBubble? one, SpeechBubble? other) =>
        one is null || other?.TargetActor.InnHeadEvent.UIDepth < one.TargetActor.InnHeadEvent.UIDepth ? other : one;

    /// <summary>Once the left ones choose first, and once the right ones; half way between the two, each gives as much as the other.</summary>
    private void Settle()
    {
        Span<Place> row = CollectionsMarshal.AsSpan(places);
        for (int i = 0; i < row.Length; i++)
        {
            float least = row[i].Least;
            for (int k = 0; k < i; k++)
                if (Distance(row[k], row[i]) is { } distance) least = MathF.Max(least, row[k].FromLeft + distance);
            row[i].FromLeft = MathF.Min(MathF.Max(row[i].Favourite, least), row[i].Most);
        }

        for (int i = row.Length - 1; i >= 0; i--)
        {
            float most = row[i].Most;
            for (int k = i + 1; k < row.Length; k++)
                if (Distance(row[i], row[k]) is { } distance) most = MathF.Min(most, row[k].FromRight - distance);
            row[i].FromRight = MathF.Max(MathF.Min(row[i].Favourite, most), row[i].Least);
        }
    }

    private void Move(SpeechBubble words)
    {
        words.StepTowards(MiddleOf(words));
        if (!words.IsSaid && IsClear(words)) words.Say();
    }

    private float MiddleOf(SpeechBubble words)
    {
        foreach (ref readonly Place place in CollectionsMarshal.AsSpan(places))
            if (place.Bubble == words) return (place.FromLeft + place.FromRight) / 2;
        return words.MiddleNear(words.Owner.LocalPosition.X);
    }

    /// <summary>Whether nothing that can be seen lies under or over the words now.</summary>
    private bool IsClear(SpeechBubble words)
    {
        foreach (ref readonly Place place in CollectionsMarshal.AsSpan(places))
        {
            if (place.Bubble == words || place.Bubble is { IsSaid: false } || !Meet(place.Item, words)) continue;
            if (MathF.Abs((place.Bubble?.Middle ?? place.Favourite) - words.Middle) < (place.Item.UiWidth + words.UiWidth) / 2) return false;
        }

        return true;
    }
}
