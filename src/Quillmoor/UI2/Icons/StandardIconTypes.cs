namespace Quillmoor;

/// <summary>What an icon shows.</summary>
public enum HandlerType
{
    Hero,

    /// <summary>Gear and runes.</summary>
    Equipment,

    /// <summary>Every other item.</summary>
    Consumable,
    Gold,
    Gem,
    Mileage,
    Stamina,
    FriendshipPoint,
    MimicCoin,

    /// <summary>A picture by its name.</summary>
    Other,
    None,
}

/// <summary>What a tap on an icon does.</summary>
public enum StandardIconClickHandler
{
    /// <summary>Opens the details of what it shows.</summary>
    Default,
    NoClick,
    Custom,
}

public enum ItemCountShowLocationType
{
    Normal,
    CenterBottom,
    Hide,
}

public enum StandardIconCheckType
{
    Checked,
    Dot,
}
