namespace ChatServer.Client;

/// <param name="haltReason">Null when the server has done what was asked.</param>
public delegate void CallbackDelegate(string? haltReason);

public delegate void CallbackDelegate<T>(T? ret, string? haltReason);

/// <summary>Decides what becomes of a failed request.</summary>
public delegate FailoverActions FailoverDelegate(int statusCode, string responseContent);
