namespace Torvane0.Common.Enum;

/// <summary>Why a stat cannot be raised.</summary>
public enum PowerErrorType
{
    NoError,
    NoCoin,
    HasNotInited,
    AlreadyMaxLv,
    NoCostMaster,
}
