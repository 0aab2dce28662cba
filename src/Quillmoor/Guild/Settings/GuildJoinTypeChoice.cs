/*
 * Lets the player pick between a public and a private guild. Build makes two clickable cards, and
 * both clicks end in Show, which sets IsPrivate and the ticks together, so that they cannot
 * disagree. The owner calls Show once to set the captions and the first choice, and reads
 * IsPrivate later.
 */
namespace Quillmoor;

/// <summary>Open to all, or by request: two cards of which one is ticked.</summary>
public sealed class GuildJoinTypeChoice : SceneComponent
{
    private const int Gap = 12, Height = 72, BoxSize = 42;

    public Label PublicJoinButtonLabel, PrivateJoinButtonLabel;
    public Sprite PublicJoinButtonSprite, PrivateJoinButtonSprite;

    public bool IsPrivate { get; private set; }

    public static SceneObject Build(int width)
    {
        GuildJoinTypeChoice choice = new();
        int half = Kit.Share(width, 2, Gap);
        return Kit.Horizontal("Join type", Gap,
            Option("Public", choice.OnClickPublicButton, out choice.PublicJoinButtonSprite).Into(out choice.PublicJoinButtonLabel),
            Option("Private", choice.OnClickPrivateButton, out choice.PrivateJoinButtonSprite).Into(out choice.PrivateJoinButtonLabel)).With(choice);

        // The caption gets what the box and four gaps leave: a card 200 wide has 200 - 42 - 48 =
        // 110 for it.
        SceneObject Option(string name, Action clicked, out Sprite tick) => Kit.Card(name, half, Height, Kit.Horizontal("Parts", Gap,
            Kit.Picture("Box", "input", BoxSize).With(Kit.Picture("Tick", "tick", BoxSize, color: Hue.Leaf).Into(out tick)),
            Kit.Text("Label", 24, width: half - BoxSize - Gap * 4, pivot: Pivot.Left))).With(new Button { Clicked = clicked });
    }

    public void Show(bool isPrivate)
    {
        IsPrivate = isPrivate;
        PublicJoinButtonLabel.Text = ConstString.UI_PublicGuild;
        PrivateJoinButtonLabel.Text = ConstString.UI_PrivateGuild;
        // The ticks are opposites: Show(true) gives 0 here and 1 on the private card.
        PublicJoinButtonSprite.Alpha = isPrivate ? 0 : 1;
        PrivateJoinButtonSprite.Alpha = isPrivate ? 1 : 0;
    }

    public void OnClickPublicButton() => Show(isPrivate: false);

    public void OnClickPrivateButton() => Show(isPrivate: true);
}
