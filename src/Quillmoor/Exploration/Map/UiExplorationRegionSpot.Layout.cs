/*
 * Builds a spot from its portal and two cards that share one place across the road: Offer for a
 * spot without a party, and Trip, hidden at first, for one with a party. Build makes the component
 * before its parts, because they are stored in its fields and their buttons call its methods.
 * Which card shows is decided later, by UpdateFrom and ShowParty.
 */
namespace Quillmoor;

public sealed partial class UiExplorationRegionSpot
{
    /// <summary>
    /// Inside is 340 - 32 = 308, the width that the rows of both cards are measured by.
    /// </summary>
    private const int CardWidth = 340, CardHeight = 204, Inside = CardWidth - 32, Gap = 6, NameFont = 25, ButtonHeight = 52, Finds = 5;
    private const int CardX = 165, PortalX = 78, PortalY = -40, PortalSize = 92, FaceSize = 54, FindSize = 58, GaugeHeight = 22;

    /// <summary>Leaves room for the button that calls the party back.</summary>
    private const float FinishX = -(ButtonHeight + Gap) / 2f;

    /// <summary>The mark on the card's upper right corner.</summary>
    private const float MarkX = CardWidth / 2f - Gap * 2, MarkY = CardHeight / 2f - Gap * 2;

    /// <param name="portalSide">1 for a portal on the right, -1 on the left; the card stands across the road.</param>
    public static SceneObject Build(string name, int portalSide, out UiExplorationRegionSpot spot)
    {
        spot = new() { AcquirableItems = new() };
        // For portalSide 1 the portal stands at 78 and the cards at -165; -1 mirrors both.
        spot.PortalPos = Kit.Picture("Portal", "portal", PortalSize).At(portalSide * PortalX, PortalY)
            .With(new Button { Clicked = spot.OnSpotClicked });
        return Kit.Group(name, spot.PortalPos,
            Offer(spot).At(-portalSide * CardX, 0).Taken(out spot.ReadyArea),
            Trip(spot).At(-portalSide * CardX, 0).Taken(out spot.PlayingArea).Hidden()).With(spot);
    }

    private static SceneObject Offer(UiExplorationRegionSpot spot)
    {
        // Brings a standard icon down to 58 - 6 = 52, which leaves a gap between neighbours
        // although the boxes touch. The cast keeps the division from being cut to a whole number.
        const float scale = (FindSize - Gap) / (float)StandardIconHandler.Size;
        List<SceneObject> places = spot.AcquirableItems.IconHolders;
        // The places that go to AcquirableItems are also the ones boxed in the row below, so icons
        // put into them appear there. Five boxes of 58 take 290 of the 308.
        places.AddRange(Enumerable.Range(0, Finds).Select(_ => Kit.Group("Place").Scaled(scale)));
        return Kit.Card("Offer", CardWidth, CardHeight,
            Kit.Vertical("Rows", Gap * 2,
                Kit.Title("Name", NameFont, width: Inside).Into(out spot.SpotName_Ready),
                Kit.Horizontal("Finds", 0, [.. places.Select(place => Kit.Box("Find", FindSize, FindSize, place))]).With(spot.AcquirableItems),
                Kit.Button("Explore", Inside - FindSize, Tone.Leaf, spot.OnSpotClicked, icon: "compass", height: ButtonHeight)
                    .Into(out spot.ExploreButtonLabel)),
            UiExplorationRegionSpotGuerrillaInfo.Build(out spot.GuerrillaInfo).At(0, CardHeight / 2f),
            QuestNotiIconControl.Build("Main quest", "star", out spot.MainQuestNotiIcon).At(MarkX, MarkY)).With(WholeCard());
    }

    private static SceneObject Trip(UiExplorationRegionSpot spot)
    {
        // Makes a face for a full party. HeroIcons and HeroIconTextures share their index, by
        // which ShowParty fills them and hides those without a member.
        for (int i = 0; i < PartyRules.Size; i++)
        {
            SceneObject face = Kit.Portrait("Face", FaceSize).Into(out UITexture texture);
            spot.HeroIcons.Add(face);
            spot.HeroIconTextures.Add(texture);
            // Above the places of the others, past which they fly.
            foreach (Widget part in face.FindAll<Widget>(inactive: true)) part.Depth = 1;
        }

        // Leaves room for the cancel button and a gap: 308 - 52 - 6 = 250.
        SceneObject finish = Kit.Button("Finish", Inside - ButtonHeight - Gap, Tone.Honey, spot.OnImmediatelyCompleteButtonClicked,
            icon: Kit.IconOf(CostType.Gem), height: ButtonHeight).Into(out spot.ImmediatelyCompleteButtonText);
        // Kept because ShowTime changes this sprite when the trip ends. The button must have a
        // child named "Icon".
        spot.ImmediatelyCompleteButtonGem = finish.FindObject("Icon")!.Get<Sprite>()!;
        // Each face hangs in a place of its own, so its local position 0, 0 is its home: ShowParty
        // puts it back there, and the flight out ends there.
        return Kit.Card("Trip", CardWidth, CardHeight,
            Kit.Vertical("Rows", Gap,
                Kit.Title("Name", NameFont, width: Inside).Into(out spot.SpotName_Playing),
                Kit.Horizontal("Party", Gap, [.. spot.HeroIcons.Select(face => Kit.Picture("Place", "slot-empty", FaceSize).With(face))]),
                Kit.Gauge("Way", Inside - Gap, GaugeHeight, Hue.Leaf).Into(out spot.ProgressBar).Into(out spot.TimeLeft),
                Kit.Horizontal("Buttons", Gap,
                    finish.Taken(out spot.ImmediatelyCompleteButton),
                    Kit.Picture("Cancel", "close", ButtonHeight).With(new Button { Clicked = spot.OnCancelButtonClicked })
                        .Taken(out spot.CancelButton))),
            QuestNotiIconControl.Build("Back", "round-leaf", out spot.GreenPoint).At(MarkX, MarkY)).With(WholeCard());
    }

    private static LitAsOne WholeCard() => new() { Extent = new(0, 0, CardWidth, CardHeight) };
}
