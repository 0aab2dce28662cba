/*
 * Shows one grade of a grand slam as a list row, with the party's power and heroes. Build makes
 * the card for a given width, and OnSetItemData fills it from a Data record. An object of another
 * type leaves the row as it was.
 */
namespace Quillmoor;

/// <summary>With whom the legend has won in one grade.</summary>
public sealed class SuperGrandSlammerPartyListItem : BaseListItem
{
    public const int Pitch = 164;

    /// <summary>
    /// The heroes get the height that the head and three gaps leave: 158 - 34 - 3 * 8 = 100. With a
    /// Pitch of 164, 6 remain between two rows.
    /// </summary>
    private const int Height = 158, Gap = 8, HeadHeight = 34, Margin = 16, MarkSize = 30, PowerWidth = 100;

    public Label GradeDescLabel, PowerLabel;
    public StandardIconDefaultHolders Icons;

    public static SceneObject Build(int width)
    {
        const float iconScale = .85f;
        int inside = width - Margin * 2;
        SuperGrandSlammerPartyListItem row = new();
        return Kit.Card("Party", width, Height, Kit.Vertical("Parts", Gap,
            Kit.Horizontal("Head", 0,
                Kit.Title("Grade", 24, width: inside - MarkSize - PowerWidth, pivot: Pivot.Left, color: Hue.Heading).Into(out row.GradeDescLabel),
                Kit.Picture("Mark", "swords", MarkSize),
                Kit.Text("Power", 22, width: PowerWidth).Into(out row.PowerLabel)),
            Kit.Box("Heroes", inside, Height - HeadHeight - Gap * 3, HeroPicker.BuildPlaces(PartyRules.Size, out row.Icons).Scaled(iconScale))))
            .With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        if (obj is not Data data) return;
        // Grades count from 0 in the code and from 1 on the screen.
        GradeDescLabel.Text = string.Format(ConstString.UI_HonorArena_SuperGrandSlamParyDescLabelFormat, (int)data.Grade + 1);
        PowerLabel.Text = Icons.ShowArenaParty(data.Party);
    }

    public sealed record Data(HeroGrade Grade, HeroInfo[] Party);
}
