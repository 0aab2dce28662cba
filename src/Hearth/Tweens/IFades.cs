namespace Hearth;

/// <summary>What has an alpha of its own; it is stored as it is set, also below 0 and above 1.</summary>
public interface IFades
{
    float Alpha { get; set; }
}

public interface IColored
{
    Color Color { get; set; }
}
