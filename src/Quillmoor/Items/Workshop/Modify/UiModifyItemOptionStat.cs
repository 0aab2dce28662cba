/*
 * Shows one option of an item with its value and a button to keep it through a modification. Init
 * binds the row to a slot, and ShowState then sets one of three looks: kept, blocked, or free with
 * the extra price. A click does not change the row; it reports the wish through the callback, and
 * the owner answers with a new ShowState. Clear hides the row until the next Init.
 */
using static Quillmoor.SmithyKit;

namespace Quillmoor;

/// <summary>One option of the item, with the button that keeps it, and what that adds to the price.</summary>
public sealed class UiModifyItemOptionStat : SceneComponent
{
    public const int Height = 56;

    /// <summary>
    /// The button, the value and three gaps take 210 + 110 + 36 = 356 of the width, and the name
    /// gets the rest.
    /// </summary>
    private const int Gap = 12, FixWidth = 210, FixHeight = 54, ValueWidth = 110, NameWidth = CardInside - FixWidth - ValueWidth - Gap * 3;

    public Label StatName, StatValue, FixButtonLabel;
    public Sprite FixButtonSprite;

    private Action<int, bool> fixChanged = null!;
    /// <summary>
    /// Both are set by ShowState alone, so the row looks the same after a click until the owner
    /// calls it.
    /// </summary>
    private bool isFixed, isBlocked;

    /// <summary>The item's slot.</summary>
    public int OptionIndex { get; private set; }

    public static SceneObject Build(string name)
    {
        UiModifyItemOptionStat row = new();
        return Kit.Picture(name, "row-even", CardInside, Height).With(row).With(Kit.Horizontal("Parts", Gap,
            Cell("Name", 22, NameWidth, Height, Pivot.Left, Hue.Plum, out row.StatName),
            Cell("Value", 24, ValueWidth, Height, Pivot.Right, Hue.Ink, out row.StatValue),
            Kit.Button("Fix", FixWidth, Tone.Coral, row.OnFixbuttonClicked, height: FixHeight)
                .Into(out row.FixButtonLabel).Into(out row.FixButtonSprite)).Against(Pivot.Right, CardInside, Height));
    }

    /// <param name="onFixChanged">Gets the slot, and whether the player wants it kept.</param>
    public void Init(ItemInstance item, int optionIndex, Action<int, bool> onFixChanged)
    {
        // The slot must exist in both Options and OptionValues, and the option must be known to
        // the spec.
        ItemGenOptionSpec option = Game.ItemGenSpec.FindOption(item.Options[optionIndex])!;
        // Shows the row again in case Clear has hidden it.
        Owner.Active = true;
        OptionIndex = optionIndex;
        fixChanged = onFixChanged;
        StatName.Text = Game.StatNameSpec.FindByType(option.ParamType);
        StatValue.Text = option.GetValueStringForUI(item.OptionValues[optionIndex]);
    }

    public void Clear() => Owner.Active = false;

    /// <param name="price">In gold; null when no further option of the item may be kept.</param>
    public void ShowState(bool isKept, int? price)
    {
        isFixed = isKept;
        // A kept option is not blocked even when the price is null, so the player can still
        // release it. Only an option that is not kept loses its button this way; with a price of
        // 1500 it would offer about +1,500.
        isBlocked = price is null && !isKept;
        FixButtonLabel.Text = isFixed ? ConstString.Cancel
            : isBlocked ? ConstString.UI_ModifyFixButtonBlocked
            : $"{ConstString.UI_ModifyFixedButton} +{price:n0}";
        if (isFixed) ButtonSpriteProcedure.SetSmallButtonGreen(FixButtonSprite);
        else if (isBlocked) ButtonSpriteProcedure.SetSmallButtonGray(FixButtonSprite);
        else ButtonSpriteProcedure.SetSmallButtonRed(FixButtonSprite);
    }

    public void OnFixbuttonClicked()
    {
        // Sends the opposite of the present state: a kept option asks to be released, a free one
        // to be kept. Init must have set the callback first.
        if (!isBlocked) fixChanged(OptionIndex, !isFixed);
    }
}
