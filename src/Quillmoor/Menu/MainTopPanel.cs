namespace Quillmoor;

/// <summary>The bar along the top of the main screen: who plays and what they own.</summary>
public sealed class MainTopPanel : SceneComponent
{
    public Label AccountNameLabel;
    public StaminaCounter? StaminaCounter;
    public ChatBottomBar? ChatBar;

    public static MainTopPanel Instance => GameInstance.Instance.GlobalObjects.MainTopPanel;

    /// <summary>The guild points that the counter shows; 0 until the guild's data is there.</summary>
    public long RealGuildPoint { get; private set; }

    /// <summary>While it is set, the buttons that buy and lead to the shop do nothing.</summary>
    public bool LockButtons { get; set; }

    public void Show() { }

    public void SetAccountName(string name) => AccountNameLabel?.Text = name;

    public void SetGuildPoint(long point) => RealGuildPoint = point;

    public void OnBuyStaminaClicked() { }
}
