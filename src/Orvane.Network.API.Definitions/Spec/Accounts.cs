/*
 * Defines the rows behind account levels, notices, intro scenes and barred words, each as public
 * fields that hold a table's values.
 */
namespace Orvane.Network.API.Definitions.Spec;

/// <summary>A row of PlayerExpSpec_Data.</summary>
public class PlayerLevelSpec
{
    /// <summary>
    /// An int for one row, while PlayerLevelExpSpec.ExpTable holds longs: values pass from here to
    /// there without loss, but not back.
    /// </summary>
    public int Exp;
    public int MaxStamina;
}

/// <summary>Experience by account level.</summary>
public class PlayerLevelExpSpec { public List<long> ExpTable; }

/// <summary>
/// Invalid is zero, so a notice whose Type was never set reads as Invalid.
/// </summary>
public enum NoticeType { Invalid, Event, Shop, Notice }

/// <summary>A row of NoticeSpec_Data.</summary>
public class NoticeSpec
{
    public BuildType BuildType;
    public int UniqueID;
    public string UiTitleNameID;
    public NoticeType Type;
    public LimitedEventType EventType;
    public CollaborationType CollaborationType;
    public int SortNumber;
    public string TitleSpriteName;
    public string DecoTextureName;
    public string MainTextureName;
}

/// <summary>A row of IntroSceneSpec_Data.</summary>
public class IntroSceneSpec
{
    public int UniqueID;
    public string SceneImage;
    public int TextOutputType;
    public string SceneText;
    public int PrintTimeInS;
}

/// <summary>A row of SwearWordSpec_Data.</summary>
public class SwearWordSpec
{
    public BuildType BuildType;
    public string Word;
}
